import type { Id } from '@/api-sdk/core'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { movesHousehold } from '../../policy/enrollment'
import { isMember } from '../../policy/isMember'

export const holderOf = (family: Beneficiary[]) => family.find(({ type }) => type === 'primary')

/**
 * Somebody with a login of their own looks after their own details, and only the adults of the household after those of
 * the others: a teenager or a former partner could else lead a child's reimbursements to their own account.
 */
export function mayEdit(person: Beneficiary, family: Beneficiary[], userId: Id | null) {
  const me = family.find((one) => isMember(one, userId))
  return person === me || (!person.hasAccount && me !== undefined && movesHousehold(me))
}

/** The member, the other adult, then the children from the oldest down. */
export function inListOrder(family: Beneficiary[], userId: Id | null) {
  const rank = (one: Beneficiary) => (isMember(one, userId) ? 0 : one.type === 'child' ? 2 : 1)
  return [...family].sort(
    (a, b) => rank(a) - rank(b) || (a.birthDate ?? '9').localeCompare(b.birthDate ?? '9'),
  )
}
