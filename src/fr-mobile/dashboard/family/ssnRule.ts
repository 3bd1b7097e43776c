import { isBirthDateMatchingSsn } from '@/api-sdk/fr/ssn'
import { validateSSN } from '../../identity/personValidators'
import type { FrT } from '../../typed'

export function ssnProblem(ssn: string, birthDate: string | null | undefined, t: FrT) {
  const { error } = validateSSN(ssn, null, t)
  if (error || !birthDate || isBirthDateMatchingSsn(ssn, birthDate)) return error
  return t('onboarding:addBeneficiary.ssn.contradictsBirthDate')
}
