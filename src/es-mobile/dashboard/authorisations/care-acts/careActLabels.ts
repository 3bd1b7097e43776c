import type { CareAct } from '@/api-sdk/es/authorizations'
import { capitalize } from '@/design-system'

const SMALL_WORDS = ['a', 'o', 'y', 'de', 'el', 'en', 'la', 'con', 'del', 'las', 'los', 'por', 'sin']

const inTitleCase = (word: string) =>
  SMALL_WORDS.includes(word.toLowerCase()) ? word.toLowerCase() : capitalize(word)

/** The index writes in capitals, with spaces left out or doubled: "TAC( CRANEO )" reads "Tac (craneo)". */
export const getCareActLabel = ({ service }: Pick<CareAct, 'service'>) =>
  service
    .replace(/\)\./g, ')')
    .replace(/[:.,](?=\S)/g, '$& ')
    .replace(/(\S)(?=\()/g, '$1 ')
    .replace(/\)(?=\S)/g, ') ')
    .replace(/\. ([,:])/g, '.$1')
    .replace(/\(\s/g, '(')
    .replace(/\s\)/g, ')')
    .replace(/\s{2,}/g, ' ')
    .split(' ')
    .map(inTitleCase)
    .join(' ')
    .trim()

export const getSpecialtyTitle = ({ specialty }: Pick<CareAct, 'specialty'>) =>
  specialty.replace(/:(?=\S)/g, ': ').trim()
