import { isIbanValid } from '@/foundation/iban'

/** The key of what is wrong with an IBAN that should replace `currentIban`. An empty one isn't wrong yet. */
export function ibanError(iban: string, currentIban?: string | null) {
  if (!iban) return undefined
  if (iban === currentIban) return 'app:formIban.errorMessage.sameIban'
  return isIbanValid(iban) ? undefined : 'app:formIban.errorMessage.invalidIban'
}

/** By which a member tells their accounts apart. */
export const endOfIban = (iban: string) => iban.slice(-4)

/** Only its end shows. A screen reader would read each star. */
export const obfuscatedIban = (iban: string) => endOfIban(iban).padStart(iban.length, '*')
