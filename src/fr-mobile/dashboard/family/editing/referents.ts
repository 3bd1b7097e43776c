import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { getNonEndedNorCancelledBeneficiaries, isChild } from '../../../identity/family'
import { formatString, SSN_FORMAT } from '../../../identity/masks'

/** Under whose numbers a child can be covered: a parent's, and whichever is noted, such as that of a former partner. */
export function referentsFor({ referentSsns }: Beneficiary, family: Beneficiary[]) {
  const parents = getNonEndedNorCancelledBeneficiaries(family).filter((one) => !isChild(one))
  const numbers = new Set([...parents.flatMap(({ ssn }) => ssn || []), ...referentSsns])
  return [...numbers].map((ssn) => ({
    ssn,
    name: family.find((one) => one.ssn === ssn)?.firstName ?? formatString(ssn, SSN_FORMAT),
    isNoted: referentSsns.includes(ssn),
  }))
}
