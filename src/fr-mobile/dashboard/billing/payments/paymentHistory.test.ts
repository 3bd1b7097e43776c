import type { BilledContract, BillingHistory, Invoice, Payment } from '@/api-sdk/fr/individual/billingHistory'
import {
  futureInstallments,
  invoicesWithoutPayment,
  isFailedPaymentResolved,
  isInvoiceBeingPaid,
  recentUnsolvedFailedPayments,
  shouldShowDebitsSuspendedWarning,
} from './paymentHistory'

// The oldest day that still counts as recent is 15 March.
beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) }))

/** "05-02 failed" is a debit, "05-02 card succeeded" a card payment. */
function payment(text: string, fields: Partial<Payment> = {}): Payment {
  const [day, ...words] = text.split(' ')
  return {
    id: 1,
    contractType: 'policy_option',
    paymentDate: `2026-${day}`,
    type: words.includes('card') ? 'payment_card' : 'sepa_debit',
    status: words.at(-1) as Payment['status'],
    ...fields,
  }
}

const history = (fields: Partial<BillingHistory>): BillingHistory => ({
  payments: [],
  invoices: [],
  installmentPlans: [],
  contractsBillingHistory: [],
  ...fields,
})

test.each([
  ['03-14 failed', 'general', [], true],
  ['03-15 failed', 'general', [], false],
  ['05-02 failed', 'general', ['05-03 succeeded'], true],
  ['05-02 failed', 'general', ['05-02 succeeded', '05-03 pending'], false],
  ['05-02 failed', 'customer_initiated', ['05-03 card succeeded'], false],
  ['05-02 failed', 'insufficient_funds', ['05-03 card succeeded'], true],
] as const)('%s for "%s", then %j: resolved %s', (failed, disputeReason, later, isResolved) => {
  const payments = later.map((text) => payment(text))
  expect(isFailedPaymentResolved(history({ payments }), payment(failed, { disputeReason }))).toBe(isResolved)
})

test('a debit of another contract settles nothing', () => {
  const failed = payment('05-02 failed', { id: 1 })
  const payments = [failed, payment('05-03 succeeded', { id: 2 })]
  const billed = payments.map((one) => ({ contract, payments: [one] }))
  expect(isFailedPaymentResolved(history({ payments, contractsBillingHistory: billed }), failed)).toBe(false)
})

test.each([
  [['06-01 failed', '05-20 succeeded', '04-01 failed', '05-01 failed'], 1],
  [['05-01 failed', '05-02 card succeeded', '05-03 pending'], 1],
  [['03-14 failed', '03-15 failed'], 1],
  [[], 0],
])('of %j, %i still count as failed', (texts, count) => {
  expect(recentUnsolvedFailedPayments(history({ payments: texts.map((text) => payment(text)) }))).toBe(count)
})

test('an instalment is to come on its day too, unless it is paid', () => {
  const installments = [
    { dueDate: '2026-06-14' },
    { dueDate: '2026-06-15', paymentId: 7 },
    { dueDate: '2026-06-15' },
  ]
  const later = { dueDate: '2026-07-15' }
  const plans = { installmentPlans: [{ installments }, { installments: [later] }] }
  expect(futureInstallments(plans)).toEqual([installments[2], later])
})

const contract: BilledContract = {
  id: 451,
  paymentMethod: 'sepa_debit',
  debitsSuspensionDate: null,
  creditTransferIban: 'FR28',
  creditTransferBic: 'KIVOFRPP',
}
const suspended = { debitsSuspensionDate: '2026-06-03' }
const older = { eventDate: '2026-06-01', contractType: 'policy_option' } as Invoice

test('an invoice that no payment will name is listed: paid in parts, or of a month without debits', () => {
  const payments = [
    payment('06-02 succeeded', { invoice: { id: 41 } }),
    payment('06-03 succeeded', { installment: { dueDate: '2026-06-03' } }),
  ]
  const invoices: Invoice[] = [
    { ...older, id: 41, settlementStatus: 'fully_settled' },
    { ...older, id: 42, settlementStatus: 'partially_settled' },
    { ...older, id: 43 },
  ]
  const listed = (fields: Partial<BilledContract>) => {
    const contractsBillingHistory = [{ contract: { ...contract, ...fields }, payments }]
    return invoicesWithoutPayment(history({ payments, invoices, contractsBillingHistory })).map(
      ({ id }) => id,
    )
  }
  expect([listed({}), listed(suspended)]).toEqual([[42], [42, 43]])
})

test.each([
  ['06-05 pending', 41, true],
  ['06-05 card pending', 41, false],
  ['06-05 failed', 41, false],
  ['06-05 pending', 42, false],
])('%s for invoice %i: invoice 41 is being paid %s', (text, id, isPaid) => {
  expect(isInvoiceBeingPaid({ payments: [payment(text, { invoice: { id } })] }, { id: 41 })).toBe(isPaid)
})

test('debits are only suspended on a contract that is debited', () => {
  const withContract = (fields: Partial<BilledContract>) =>
    history({ contractsBillingHistory: [{ contract: { ...contract, ...fields }, payments: [] }] })
  expect(shouldShowDebitsSuspendedWarning(withContract(suspended))).toBe(true)
  expect(shouldShowDebitsSuspendedWarning(withContract({ ...suspended, paymentMethod: null }))).toBe(false)
})

test('a failure that still keeps debits suspended isn’t settled by its age', () => {
  const failed = payment('03-14 failed')
  const contractsBillingHistory = [{ contract: { ...contract, ...suspended }, payments: [failed] }]
  expect(isFailedPaymentResolved(history({ payments: [failed], contractsBillingHistory }), failed)).toBe(
    false,
  )
})
