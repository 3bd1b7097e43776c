import type { FamilyBalance, OverpaymentBalance } from '@/api-sdk/be/records/overpayment'

/** The payment service takes no payment of 50 cents or less. */
export const MINIMUM_BALANCE_AMOUNT_IN_CENTS_FOR_RECOVERY = -50

export const isRepayable = ({ balanceInCents }: OverpaymentBalance) =>
  balanceInCents < MINIMUM_BALANCE_AMOUNT_IN_CENTS_FOR_RECOVERY

/** The debts that the member can pay back, their own first. */
export const repayableBalances = (balance: FamilyBalance | undefined): OverpaymentBalance[] =>
  balance ? [balance, ...balance.dependents].filter(isRepayable) : []
