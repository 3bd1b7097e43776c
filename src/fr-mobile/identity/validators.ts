import { hasValidSsnKey } from '@/api-sdk/fr/ssn'
import type { IdentityTextKey } from './feature'

type Lookup = (key: IdentityTextKey) => string

/** Empty when the value is fine. */
export interface ValidationResult {
  code?: number
  message?: string
}

/** The code, and the message for a caller without `t`. */
const ERRORS = {
  ssnInvalidCharacters: [2, 'Votre numéro de Sécurité Sociale contient des caractères invalides'],
  ssnMissingChecksum: [3, 'Il manque encore les 2 derniers chiffres'],
  ssnInvalid: [
    4,
    'Ce numéro n’est pas valide. Un numéro de Sécurité sociale compte 15 chiffres et commence par 1 ou 2.',
  ],
  ssnInvalidChecksum: [5, 'La clé (les 2 derniers chiffres) n’est pas valide'],
  nttInvalid: [4, 'Ce numéro n’est pas valide. Un NTT compte de 11 à 40 caractères et commence par 1 ou 2.'],
} as const

const validator =
  (findError: (value: string) => keyof typeof ERRORS | null) =>
  (value?: string | null, t?: Lookup): ValidationResult => {
    const error = typeof value === 'string' && findError(value)
    if (!error) return {}
    const [code, message] = ERRORS[error]
    return { code, message: t ? t(`frShared:formError.${error}`) : message }
  }

/** They take the value without its mask. An absent one is fine. */
export const frSsnValidators = {
  ssn: validator((value) => {
    if (/[^\dab]/i.test(value)) return 'ssnInvalidCharacters'
    if (value.length === 13) return 'ssnMissingChecksum'
    if (value.length !== 15) return 'ssnInvalid'
    return hasValidSsnKey(value) ? null : 'ssnInvalidChecksum'
  }),
  ntt: validator((value) => (/^[12]\d{9}[a-z\d]{1,30}$/i.test(value) ? null : 'nttInvalid')),
}
