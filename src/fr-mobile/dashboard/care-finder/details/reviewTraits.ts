import type { FrT } from '../../../typed'
import { getLocalizedReviewTrait } from '../labels'
import type { HealthProfessionalSearchResult } from '../map/searchResults'

const ReviewTraitsM2F: Partial<Record<string, string>> = { ponctuel: 'ponctuelle', rassurant: 'rassurante' }

interface Described {
  gender?: string | null
  traits: string[]
}

/** The server words a trait in French, and for a man. */
export const transformHpTraits = ({ gender, traits }: Described, t: FrT) =>
  traits.map((trait) => {
    const masculine = trait.toLowerCase()
    const word = getLocalizedReviewTrait((gender === 'F' && ReviewTraitsM2F[masculine]) || masculine, t)
    return word.charAt(0).toUpperCase() + word.slice(1)
  })

export const summarizeReviewTraits = ({ gender, reviewTraits }: HealthProfessionalSearchResult, t: FrT) =>
  transformHpTraits({ gender, traits: Object.keys(reviewTraits ?? {}) }, t).join(' • ')
