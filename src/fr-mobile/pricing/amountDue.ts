/** What is owed of a balance, in cents. One below 0 is money that the member has paid too much, and owes nobody. */
export const getAmountDue = ({ balanceWithoutControlledDebt }: { balanceWithoutControlledDebt: number }) =>
  Math.max(0, balanceWithoutControlledDebt)
