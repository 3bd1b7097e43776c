import type { Id } from '@/api-sdk/core'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { holderOf, movesHousehold } from './enrollment'
import { isMember } from './isMember'

/**
 * Somebody with a login of their own looks after their own details, and only the adults of the household after those of
 * the others: a teenager or a former partner could else lead a child's reimbursements to their own account.
 */
export function mayEdit(person: Beneficiary, family: Beneficiary[], userId: Id | null) {
  const me = family.find((one) => isMember(one, userId))
  return person === me || (!person.hasAccount && me !== undefined && movesHousehold(me))
}

/** Whom to ask for a change that the member may not make. */
export const keeperOf = (person: Beneficiary, family: Beneficiary[]) =>
  person.hasAccount ? person : holderOf(family)

/**
 * The first name of whoever can do what the member may not. Once their cover has ended, nobody is named: they may have
 * died, and their family would be sent to them.
 */
export const nameToAsk = (person: Beneficiary | undefined) =>
  person && !person.isEnded ? person.firstName : undefined
