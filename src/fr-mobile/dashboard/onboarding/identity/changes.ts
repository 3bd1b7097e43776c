import type { ProfileFields } from '@/api-sdk/fr/insurance/insuranceProfile'
import type { User } from '@/api-sdk/fr/records/user'
import type { ResumeState } from '../steps'
import type { ScannedCard } from './cardReading'

type Known = Pick<ResumeState, 'user' | 'insuranceProfile'>

/** What a step has to send: nothing for a record that stays as it is. */
export interface IdentityChanges {
  user?: Partial<User>
  profile?: ProfileFields
}

export interface TypedNumber {
  ssn?: string
  /** The temporary number of somebody who has no social-security number yet. */
  ntt?: string
  nttIncludesSiren: boolean
}

// The number tells when somebody was born, so another number asks for the birth date again.
const outdatesBirthDate = ({ user, insuranceProfile }: Known, ssn: string) =>
  ssn !== insuranceProfile?.ssn && Boolean(user.birthDate)

export function changesByCard(known: Known, card: ScannedCard, lang: string): IdentityChanges {
  const { user, insuranceProfile } = known
  const { ssn, firstName, lastName } = card
  const isNewName = firstName !== user.firstName || lastName !== user.lastName
  const isBirthDateOutdated = outdatesBirthDate(known, ssn)
  return {
    user:
      isNewName || isBirthDateOutdated
        ? { firstName, lastName, lang, ...(isBirthDateOutdated && { birthDate: null }) }
        : undefined,
    profile: ssn === insuranceProfile?.ssn && !insuranceProfile.ntt ? undefined : { ssn, ntt: null },
  }
}

export function changesByNumber(known: Known, { ssn, ntt, nttIncludesSiren }: TypedNumber): IdentityChanges {
  const stored = known.insuranceProfile
  if (ssn && ssn === stored?.ssn && !stored.ntt) return {}
  // Whether it includes the SIREN can't be read back, so a switch that is off says nothing.
  if (ntt && ntt === stored?.ntt && !stored.ssn && !nttIncludesSiren) return {}
  return {
    user: ssn && outdatesBirthDate(known, ssn) ? { birthDate: null } : undefined,
    // One takes the place of the other, which may have been somebody else's.
    profile: { ssn: ssn ?? null, ntt: ntt ?? null, nttIncludesSiren },
  }
}
