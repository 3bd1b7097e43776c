import { isSameId, type Id } from '@/api-sdk/core'
import { ContractType } from '@/api-sdk/fr/enums/contracts'
import {
  ContractPaymentMethod,
  InvoiceSettlementStatus,
  PaymentDisputeReason,
  PaymentStatus,
  PaymentType,
} from '@/api-sdk/fr/enums/payments'
import type { BilledContract, BillingHistory, Invoice, Payment } from '@/api-sdk/fr/individual/billingHistory'
import { addMonths, formatDate, parseDate, readToday } from '@/foundation/dates'

// Days are compared as "yyyy-mm-dd": the order of these texts is that of the calendar.

type MaybeHistory = BillingHistory | null | undefined

const dayFromToday = (months: number) => formatDate(addMonths(parseDate(readToday()), months), 'yyyy-mm-dd')
/** A failure that is older needs nothing more from the member, unless it still keeps debits suspended. */
const oldestRecentDay = () => dayFromToday(-3)

const isSuccessful = ({ status }: Payment) => status === PaymentStatus.Succeeded
const isSuccessfulDebit = (payment: Payment) =>
  isSuccessful(payment) && payment.type === PaymentType.SepaDebit

/** Of a payment whose contract isn't named, those for the same kind of contract. */
function paymentsOfSameContract(history: BillingHistory, { id, contractType }: Payment) {
  const contract = getContractBillingHistoryForPayment(id, history)
  return history.payments.filter((payment) =>
    contract
      ? contract.payments.some((one) => isSameId(one.id, payment.id))
      : payment.contractType === contractType,
  )
}

/** A card can pay the sum, but only a debit that passes shows that debits work again. */
export function isFailedPaymentResolved(history: BillingHistory, failed: Payment) {
  const { id, paymentDate, disputeReason } = failed
  const isOld = paymentDate < oldestRecentDay()
  if (isOld && !shouldShowDebitsSuspendedWarningForPayment(id, history)) return true
  const later = paymentsOfSameContract(history, failed).filter((payment) => payment.paymentDate > paymentDate)
  return later.some(
    disputeReason === PaymentDisputeReason.InsufficientFunds ? isSuccessful : isSuccessfulDebit,
  )
}

const byDay = (a: Payment, b: Payment) => a.paymentDate.localeCompare(b.paymentDate)

/** How many payments have failed since the last debit that passed. */
export function recentUnsolvedFailedPayments(history: MaybeHistory) {
  const recent = (history?.payments ?? []).filter(({ paymentDate }) => paymentDate >= oldestRecentDay())
  const sorted = recent.sort(byDay)
  return sorted
    .slice(sorted.findLastIndex(isSuccessfulDebit) + 1)
    .filter(({ status }) => status === PaymentStatus.Failed).length
}

const newestPaymentFirst = (payments: Payment[] = []) => [...payments].sort((a, b) => byDay(b, a))

export const getLastFailedPayment = (history: MaybeHistory) =>
  newestPaymentFirst(history?.payments).find(({ status }) => status === PaymentStatus.Failed)

/** What is still to be paid in parts, today's part included. */
export const futureInstallments = ({ installmentPlans }: Pick<BillingHistory, 'installmentPlans'>) =>
  installmentPlans
    .flatMap(({ installments }) => installments)
    .filter(({ paymentId, dueDate }) => !paymentId && dueDate >= dayFromToday(0))
    .sort((a, b) => a.dueDate.localeCompare(b.dueDate))

const paymentOf = ({ id }: Invoice, payments: Payment[]) =>
  payments.find(({ invoice }) => isSameId(invoice?.id, id))

/** The invoices that are paid in parts: no payment names them. One that waits for its debit is soon named by that. */
export const invoicesPaidInParts = ({ invoices, payments }: Pick<BillingHistory, 'invoices' | 'payments'>) =>
  invoices.filter((invoice) => invoice.settlementStatus && !paymentOf(invoice, payments))

export const findPaymentInBillingHistory = (paymentId: Id, history: MaybeHistory) =>
  history?.payments.find(({ id }) => isSameId(id, paymentId))

export const getContractBillingHistoryForPayment = (paymentId: Id, history: MaybeHistory) =>
  history?.contractsBillingHistory.find(({ payments }) => payments.some(({ id }) => isSameId(id, paymentId)))

export const getContractForPayment = (paymentId: Id, history: MaybeHistory) =>
  getContractBillingHistoryForPayment(paymentId, history)?.contract

export const getFirstContractFromBillingHistory = (history: MaybeHistory) =>
  history?.contractsBillingHistory[0]?.contract

const areDebitsSuspended = ({ paymentMethod, debitsSuspensionDate }: BilledContract) =>
  paymentMethod === ContractPaymentMethod.SepaDebit && Boolean(debitsSuspensionDate)

export const shouldShowDebitsSuspendedWarning = (history: MaybeHistory) =>
  (history?.contractsBillingHistory ?? []).some(({ contract }) => areDebitsSuspended(contract))

export function shouldShowDebitsSuspendedWarningForPayment(paymentId: Id, history: MaybeHistory) {
  const contract = getContractForPayment(paymentId, history)
  return contract !== undefined && areDebitsSuspended(contract)
}

/** A former contract may be of the same kind. An invoice that no payment names yet is for the one that was billed last. */
function newestInvoiceOf(
  contract: BilledContract,
  { contractType }: Pick<Payment, 'contractType'>,
  history: BillingHistory,
) {
  const ofSameKind = newestPaymentFirst(history.payments).filter((one) => one.contractType === contractType)
  const isForContract = (invoice: Invoice) => {
    const itsPayment = paymentOf(invoice, ofSameKind) ?? ofSameKind[0]
    return !itsPayment || getContractForPayment(itsPayment.id, history)?.id === contract.id
  }
  return history.invoices
    .filter((invoice) => invoice.contractType === contractType && isForContract(invoice))
    .sort((a, b) => b.eventDate.localeCompare(a.eventDate) || a.createdAt.localeCompare(b.createdAt))[0]
}

/** A newer invoice is followed by a debit of its own, unless debits are suspended. */
function isUnpaid(contract: BilledContract, failed: Payment, history: BillingHistory) {
  const issuedDate = newestInvoiceOf(contract, failed, history)?.issuedDate ?? ''
  const isDebitComing = issuedDate >= failed.paymentDate && !areDebitsSuspended(contract)
  return Boolean(contract.creditTransferIban && contract.creditTransferBic) && !isDebitComing
}

interface ContractToPay {
  contractId: Id
  contractType: ContractType
}

/** A payment by card may be a mere try, with which the member can go on. */
const isDebitUnderWay = ({ status, type }: Payment) =>
  status === PaymentStatus.Pending && type !== PaymentType.PaymentCard

/** The invoice counts as unpaid until its debit has passed. */
export const isInvoiceBeingPaid = (
  { payments }: Pick<BillingHistory, 'payments'>,
  { id }: Pick<Invoice, 'id'>,
) => payments.some((payment) => isSameId(payment.invoice?.id, id) && isDebitUnderWay(payment))

/** By a debit: the contract's balance still holds the sum until that has passed. */
export const isBeingPaid = (history: BillingHistory, { contractId, contractType }: ContractToPay) =>
  history.payments.some(
    (payment) =>
      isDebitUnderWay(payment) &&
      payment.contractType === contractType &&
      isSameId(getContractForPayment(payment.id, history)?.id ?? contractId, contractId),
  )

/** The newest invoice of a contract, while its own debit is yet to come. */
function findInvoiceToDebit(
  contract: BilledContract,
  ofKind: Pick<Payment, 'contractType'>,
  history: BillingHistory,
) {
  const newest = newestInvoiceOf(contract, ofKind, history)
  const isOpen = newest && !newest.settlementStatus && !paymentOf(newest, history.payments)
  return isOpen && !areDebitsSuspended(contract) ? newest : undefined
}

/** Whether all that is due is this month's invoice, which the next debit takes: nobody should pay it twice. */
export function isYetToBeDebited(
  history: BillingHistory,
  { contractId, contractType }: ContractToPay,
  due: number,
) {
  const billed = history.contractsBillingHistory.find(({ contract }) => isSameId(contract.id, contractId))
  const isDebited = billed?.contract.paymentMethod === ContractPaymentMethod.SepaDebit
  const invoice = isDebited && findInvoiceToDebit(billed.contract, { contractType }, history)
  // What is paid in parts isn't due at once, so an equal sum that is due is another.
  if (!invoice || invoice.amount !== due || futureInstallments(history).length) return false
  const hasFailed = history.payments.some(
    (payment) =>
      payment.status === PaymentStatus.Failed &&
      payment.contractType === contractType &&
      payment.paymentDate >= invoice.issuedDate,
  )
  // No debit comes for an older one.
  return !hasFailed && invoice.issuedDate >= dayFromToday(-1)
}

/**
 * Whether the failed payment's invoice is still open once a later debit has passed: that one may have paid its own alone.
 * An instalment names no invoice, so the balance alone tells whether it is paid. The contract's balance also holds what a
 * debit is about to take, and nobody should pay that twice.
 */
function isStillOwed(contract: BilledContract, failed: Payment, history: BillingHistory) {
  const { invoice, installment } = failed
  const isOpen = invoice
    ? history.invoices.some(
        ({ id, settlementStatus }) =>
          isSameId(id, invoice.id) && settlementStatus !== InvoiceSettlementStatus.FullySettled,
      )
    : Boolean(installment)
  return isOpen && !findInvoiceToDebit(contract, failed, history)
}

/**
 * The contract on which the member can pay themselves after a failed payment, or null. Only the contract's balance tells
 * how much is due.
 */
export function contractToPay(history: BillingHistory, failed: Payment): ContractToPay | null {
  const { id, contractType } = failed
  const contract = getContractForPayment(id, history)
  // A newer server may bill contracts that can't be paid here.
  if (!contract || !Object.values(ContractType).includes(contractType)) return null
  const toPay = { contractId: contract.id, contractType }
  if (isBeingPaid(history, toPay)) return null

  const isOwed = isFailedPaymentResolved(history, failed) ? isStillOwed : isUnpaid
  return isOwed(contract, failed, history) ? toPay : null
}
