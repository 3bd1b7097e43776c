import type { BeDependent } from '@/api-sdk/be/records/family'
import type { People } from '../WithDependent'

/** Somebody without an account of their own is reimbursed on that of the policy's holder. */
export const ibanOf = ({ dependent, primary }: People) =>
  (dependent.user.lastSettlementIban ?? primary.user.lastSettlementIban)?.iban

/** Those whose reimbursements go to this person's account. */
export const paidTo = (owner: BeDependent, family: BeDependent[]) =>
  family.filter(({ id, user }) => id === owner.id || (owner.type === 'primary' && !user.lastSettlementIban))
