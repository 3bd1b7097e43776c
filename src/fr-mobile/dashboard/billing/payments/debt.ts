// Where the debt on a contract stands. Every page that names one asks here, so that two can't contradict each other.
// What a debit takes by itself, nobody is asked for. Everything else that is due can be paid at any time.
import { isSameId, type Id } from '@/api-sdk/core'
import { ContractType } from '@/api-sdk/fr/enums/contracts'
import {
  ContractPaymentMethod,
  InvoiceSettlementStatus,
  PaymentStatus,
  PaymentType,
} from '@/api-sdk/fr/enums/payments'
import type { BillingHistory, Invoice, Payment } from '@/api-sdk/fr/individual/billingHistory'
import { parseDate } from '@/foundation/dates'
import {
  dayFromToday,
  getContractForPayment,
  isDebitUnderWay,
  isFailedPaymentResolved,
  newestPaymentFirst,
  paymentOf,
} from './paymentHistory'

export interface ContractToPay {
  contractId: Id
  contractType: ContractType
}

export interface Debt {
  /** What the member must pay themselves, in cents. */
  due: number
  /** The contract's whole balance, in cents, of which a debit may take the rest. */
  balance: number
  /** The bank hasn't decided yet on a debit. */
  isBeingPaid: boolean
  /** When the last refused debit was taken. What was paid before was for an earlier debt. */
  refusedAt?: number
}

const isOpen = ({ settlementStatus }: Invoice) => settlementStatus !== InvoiceSettlementStatus.FullySettled
const isRefusedDebit = ({ status, type }: Payment) =>
  status === PaymentStatus.Failed && type === PaymentType.SepaDebit
const sumOf = (some: { amount?: number | null }[]) => some.reduce((sum, { amount }) => sum + (amount ?? 0), 0)

/** The payments and invoices of one contract, the newest first. */
function billedOn(history: BillingHistory, { contractId, contractType }: ContractToPay) {
  const ofKind = newestPaymentFirst(history.payments).filter((one) => one.contractType === contractType)
  const payments = ofKind.filter(({ id }) =>
    isSameId(getContractForPayment(id, history)?.id ?? contractId, contractId),
  )
  // A former contract may be of the same kind. An invoice that no payment names yet is for the one that was billed last.
  const isBilledLast = ofKind[0] === payments[0]
  const invoices = history.invoices
    .filter((one) => one.contractType === contractType)
    .filter((one) => (paymentOf(one, ofKind) ? paymentOf(one, payments) : isBilledLast))
    .sort((a, b) => b.eventDate.localeCompare(a.eventDate) || a.createdAt.localeCompare(b.createdAt))
  return { payments, invoices }
}

/** The newest invoice of a contract, while its own debit is yet to come. */
function findInvoiceToDebit(
  history: BillingHistory,
  { contractId }: ContractToPay,
  { payments, invoices }: ReturnType<typeof billedOn>,
) {
  const billed = history.contractsBillingHistory.find(({ contract }) => isSameId(contract.id, contractId))
  const isDebited =
    billed?.contract.paymentMethod === ContractPaymentMethod.SepaDebit &&
    !billed.contract.debitsSuspensionDate
  const newest = invoices[0]
  if (!isDebited || !newest || newest.settlementStatus || paymentOf(newest, payments)) return undefined

  // No debit comes for an older one.
  const issuedDate = newest.issuedDate || newest.eventDate
  if (issuedDate < dayFromToday(-1)) return undefined
  // Until a first debit was tried, the mandate may be missing, and a card may be the only way to join.
  const debits = payments.filter(({ type }) => type === PaymentType.SepaDebit)
  // A refused one that names no invoice may have been its own.
  const hasFailed = debits.some((one) => isRefusedDebit(one) && !one.invoice && one.paymentDate >= issuedDate)
  return debits.length && !hasFailed ? newest : undefined
}

/** The invoices that a debit is about to take, of each contract. */
export const listInvoicesToDebit = (history: BillingHistory) =>
  history.contractsBillingHistory.flatMap(({ contract, payments }) => {
    const payment = history.payments.find(({ id }) => payments.some((one) => isSameId(one.id, id)))
    if (!payment) return []
    const billed = { contractId: contract.id, contractType: payment.contractType }
    return findInvoiceToDebit(history, billed, billedOn(history, billed)) ?? []
  })

/** All that the history lists as open. What is paid in parts isn't due at once: only the parts that were missed count. */
function listOpen(
  history: BillingHistory,
  { payments, invoices }: ReturnType<typeof billedOn>,
  next?: Invoice,
) {
  const plans = history.installmentPlans.flatMap(({ installments }) => installments)
  // No payment names an invoice that is paid in parts.
  const isSpread = (one: Invoice) => plans.length > 0 && one !== next && !paymentOf(one, payments)
  const missed = plans.filter(({ paymentId, dueDate }) => !paymentId && dueDate < dayFromToday(0))
  return [...invoices.filter((one) => isOpen(one) && !isSpread(one)), ...missed]
}

/**
 * The insurer has yet to say whether a contract's balance, in cents, also holds what a debit is about to take, or only what
 * is overdue. If it is more than what the history lists as overdue, it does.
 */
export function getDebt(history: BillingHistory | undefined, contract: ContractToPay, balance: number): Debt {
  if (!history) return { due: Math.max(0, balance), balance, isBeingPaid: false }
  const billed = billedOn(history, contract)
  const underWay = billed.payments.filter(isDebitUnderWay)
  const next = findInvoiceToDebit(history, contract, billed)
  const debited = sumOf(underWay) + (next?.amount ?? 0)
  const overdue = sumOf(listOpen(history, billed, next)) - debited
  const refused = billed.payments.find(isRefusedDebit)
  return {
    due: Math.max(0, balance > overdue ? balance - debited : balance),
    balance,
    isBeingPaid: underWay.length > 0,
    refusedAt: refused && parseDate(refused.paymentDate).getTime(),
  }
}

/**
 * What the next premium would fail by too, unless something has changed: a card's refusal counts only where no debit has
 * been refused, since whoever is debited may have tried one.
 */
export function findUnsolvedRefusal(history: BillingHistory, contract: ContractToPay) {
  const { payments } = billedOn(history, contract)
  const last = payments.find(isRefusedDebit) ?? payments.find(({ status }) => status === PaymentStatus.Failed)
  return last && !isFailedPaymentResolved(history, last) ? last : undefined
}

/** A refused payment stays refused, however its invoice was paid afterwards. */
export const isPaidSince = ({ invoices }: BillingHistory, { invoice }: Payment) =>
  invoices.some((one) => isSameId(one.id, invoice?.id) && !isOpen(one))

function isStillOwed(history: BillingHistory, failed: Payment) {
  const invoice = history.invoices.find(({ id }) => isSameId(id, failed.invoice?.id))
  if (invoice) return isOpen(invoice)
  if (!failed.installment) return !isFailedPaymentResolved(history, failed)
  // No payment names the invoice of an instalment.
  const { dueDate } = failed.installment
  const parts = history.installmentPlans.flatMap(({ installments }) => installments)
  return !parts.some((part) => part.paymentId && part.dueDate === dueDate)
}

/** The contract on which the member can pay themselves after a failed payment, or null once that is settled. */
export function contractToPay(history: BillingHistory, failed: Payment): ContractToPay | null {
  const { id, contractType } = failed
  const contract = getContractForPayment(id, history)
  // A newer server may bill contracts that can't be paid here.
  if (!contract || !Object.values(ContractType).includes(contractType)) return null
  return isStillOwed(history, failed) ? { contractId: contract.id, contractType } : null
}
