import type { Id } from '@/api-sdk/core'
import { EnrollmentType } from '@/api-sdk/fr/enums/members'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { isMember } from './isMember'

/** Whose cares the member may see: the policy's holder sees everyone's, the others their own and the children's. */
export function beneficiariesToShow(household: readonly Beneficiary[], userId: Id | null) {
  const isHolder = household.some((one) => isMember(one, userId) && one.type === EnrollmentType.Primary)
  return household.filter((one) => isHolder || isMember(one, userId) || one.type === EnrollmentType.Child)
}
