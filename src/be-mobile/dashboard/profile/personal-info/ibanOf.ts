import type { People } from '../WithDependent'

/** Somebody without an account of their own is reimbursed on that of the policy's holder. */
export const ibanOf = ({ dependent, primary }: People) =>
  (dependent.user.lastSettlementIban ?? primary.user.lastSettlementIban)?.iban
