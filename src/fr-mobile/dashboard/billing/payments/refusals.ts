import { isSameId } from '@/api-sdk/core'
import { PaymentStatus } from '@/api-sdk/fr/enums/payments'
import type { BillingHistory } from '@/api-sdk/fr/individual/billingHistory'
import { contractToPay, type ContractToPay } from './debt'
import { newestPaymentFirst } from './paymentHistory'

/** The refused payments whose premium is still owed, the newest first. */
const findOwedRefusals = (history: BillingHistory) =>
  newestPaymentFirst(history.payments)
    .filter(({ status }) => status === PaymentStatus.Failed)
    .flatMap((payment) => {
      const contract = contractToPay(history, payment)
      return contract ? [{ payment, contract }] : []
    })

/** A closed account refuses the debits of every contract. */
export function findContractsToPay(history: BillingHistory) {
  const contracts = findOwedRefusals(history).map(({ contract }) => contract)
  return [...new Map(contracts.map((one) => [`${one.contractType}-${one.contractId}`, one])).values()]
}

/** On which days a contract's payments were refused, the earliest first. A second try for the same invoice adds none. */
export function findRefusedDays(history: BillingHistory, { contractId, contractType }: ContractToPay) {
  const ofContract = findOwedRefusals(history).filter(
    ({ contract }) => contract.contractType === contractType && isSameId(contract.contractId, contractId),
  )
  const days = new Map(
    ofContract.map(({ payment }) => [String(payment.invoice?.id ?? payment.id), payment.paymentDate]),
  )
  return [...days.values()].sort()
}
