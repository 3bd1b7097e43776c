import type { Id } from '@/api-sdk/core'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { isMember } from '../../policy/isMember'

export const holderOf = (family: Beneficiary[]) => family.find(({ type }) => type === 'primary')

/** The member, the other adult, then the children from the oldest down. */
export function inListOrder(family: Beneficiary[], userId: Id | null) {
  const rank = (one: Beneficiary) => (isMember(one, userId) ? 0 : one.type === 'child' ? 2 : 1)
  return [...family].sort(
    (a, b) => rank(a) - rank(b) || (a.birthDate ?? '9').localeCompare(b.birthDate ?? '9'),
  )
}
