import type { Installment, Invoice, Payment } from '../../../src/api-sdk/fr/individual/billingHistory'
import { day } from '../../http'

interface Bill extends Invoice {
  /** In cents. */
  paid: number
  /** Paid in parts, on days that were agreed: it isn't due at once. */
  isSpread?: boolean
}

/** What one member is billed for one contract. The oldest invoice and payment come first. */
export class Account {
  readonly invoices: Bill[] = []
  readonly payments: Payment[] = []
  readonly installments: Installment[] = []

  constructor(
    readonly owner: number,
    readonly contractId: number,
    readonly contractType: 'health' | 'policy_option',
    /** In cents a month. */
    readonly premium: number,
  ) {}

  /** What is due now. */
  get balance() {
    return this.invoices
      .filter(({ isSpread }) => !isSpread)
      .reduce((sum, { amount, paid }) => sum + amount - paid, 0)
  }

  private addPayment(paymentDate: string, fields: Partial<Payment>) {
    const id = this.contractId * 100 + this.payments.length + 1
    const { contractType, premium: amount } = this
    this.payments.push({
      id,
      contractType,
      amount,
      status: 'succeeded',
      type: 'sepa_debit',
      paymentDate,
      disputeReason: null,
      failureReason: null,
      invoice: null,
      installment: null,
      ...fields,
    })
    return id
  }

  private addInvoice(offset: number, fields: Partial<Bill>) {
    const date = day(offset)
    const invoice: Bill = {
      id: this.contractId * 100 + this.invoices.length + 1,
      contractType: this.contractType,
      amount: this.premium,
      paid: 0,
      eventDate: date,
      issuedDate: date,
      createdAt: `${date}T06:00:00`,
      ...fields,
    }
    this.invoices.push(invoice)
    return { id: invoice.id, eventDate: invoice.eventDate }
  }

  /** A month's invoice, and its debit three days later. */
  bill(offset: number, rejection?: Payment['disputeReason']) {
    const invoice = this.addInvoice(offset, { paid: rejection ? 0 : this.premium })
    const outcome = rejection && ({ status: 'failed', disputeReason: rejection } as const)
    this.addPayment(day(offset + 3), { invoice, ...outcome })
    return this
  }

  /** A month's invoice that is paid in two halves: one debited already, the other to come. */
  spread(offset: number, firstDebit: number, secondDebit: number) {
    const half = this.premium / 2
    this.addInvoice(offset, { paid: half, isSpread: true })
    const dueDate = day(firstDebit)
    const paymentId = this.addPayment(dueDate, { amount: half, installment: { dueDate } })
    this.installments.push(
      { dueDate, amount: half, paymentId },
      { dueDate: day(secondDebit), amount: half, paymentId: null },
    )
    return this
  }

  /** A card pays the oldest invoices first. */
  receive(amount: number) {
    const unpaid = this.invoices.filter((one) => !one.isSpread && one.paid < one.amount)
    let left = amount
    for (const invoice of unpaid) {
      const part = Math.min(left, invoice.amount - invoice.paid)
      invoice.paid += part
      left -= part
    }
    const { id, eventDate } = unpaid[0]!
    this.addPayment(day(), { amount, type: 'payment_card', invoice: { id, eventDate } })
  }
}

/** `const accounts = world.state(frAccounts)`. Camille's bank has rejected the last debit of her option. */
export const frAccounts = () => [
  new Account(101, 451, 'policy_option', 2250).bill(-73).bill(-43).bill(-12, 'incorrect_account_details'),
  new Account(160, 561, 'health', 7900).bill(-76).spread(-46, -16, 14).bill(-15),
]
