import type { BeDependent } from '@/api-sdk/be/records/family'
import { birthDateProblem } from '@/shared/common-mobile/family/ages'
import type { People } from '../WithDependent'

/** Somebody without an account of their own is reimbursed on that of the policy's holder. */
export const ibanOf = ({ dependent, primary }: People) =>
  (dependent.user.lastSettlementIban ?? primary.user.lastSettlementIban)?.iban

/** Whose account is changed on a person's page. A child without one stays on the holder's until they are of age. */
export function accountOwner({ dependent, primary }: People) {
  const { type, user } = dependent
  const isMinor = type === 'child' && birthDateProblem(user.birthDate, 'MoreThan18')
  return isMinor && !user.lastSettlementIban ? primary : dependent
}

/** Those whose reimbursements go to this person's account. */
export const paidTo = (owner: BeDependent, family: BeDependent[]) =>
  family.filter(({ id, user }) => id === owner.id || (owner.type === 'primary' && !user.lastSettlementIban))
