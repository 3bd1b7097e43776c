export const samples = {
  Payments: { member: 6105 },
  TransactionDetails: { member: 6105, params: { ref: 'tx-6605', benefitType: 'nursery' } },
}
