import type { BilledContract, BillingHistory, Invoice, Payment } from '@/api-sdk/fr/individual/billingHistory'
import {
  contractToPay,
  futureInstallments,
  getFirstContractFromBillingHistory,
  getLastFailedPayment,
  invoicesPaidInParts,
  isFailedPaymentResolved,
  isInvoiceBeingPaid,
  isYetToBeDebited,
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

test('of two failures on the newest day, the first in the history is the last one', () => {
  const payments = [
    payment('05-01 failed', { id: 1 }),
    payment('06-01 failed', { id: 2 }),
    payment('06-01 failed', { id: 3 }),
    payment('06-02 succeeded', { id: 4 }),
  ]
  expect(getLastFailedPayment(history({ payments }))?.id).toBe(2)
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
const invoice = (eventDate: string, createdAt: string, issuedDate: string) =>
  ({ eventDate, createdAt, issuedDate, contractType: 'policy_option' }) as Invoice
const older = invoice('2026-06-01', '2026-05-28', '2026-05-29')
const sameDay = invoice('2026-06-01', '2026-05-30', '2026-06-02')

test('an invoice that is paid in parts is listed, since no payment names it', () => {
  const payments = [
    payment('06-02 succeeded', { invoice: { id: 41 } }),
    payment('06-03 succeeded', { installment: { dueDate: '2026-06-03' } }),
  ]
  const invoices: Invoice[] = [
    { ...older, id: 41, settlementStatus: 'fully_settled' },
    { ...older, id: 42, settlementStatus: 'partially_settled' },
    { ...older, id: 43 },
  ]
  expect(invoicesPaidInParts({ payments, invoices }).map(({ id }) => id)).toEqual([42])
})

test.each<[string, Partial<BillingHistory>, Partial<BilledContract>, Partial<Payment>, boolean]>([
  ['a debt', {}, {}, {}, true],
  ['no bank code', {}, { creditTransferBic: null }, {}, false],
  ['a kind of contract that we don’t know', {}, {}, { contractType: 'pet' as 'health' }, false],
  ['an invoice of the same day', { invoices: [sameDay] }, {}, {}, false],
  ['that of another contract', { invoices: [{ ...sameDay, contractType: 'health' as const }] }, {}, {}, true],
  ['that invoice, and suspended debits', { invoices: [sameDay] }, suspended, {}, true],
  ['two invoices for one day, the first created being older', { invoices: [sameDay, older] }, {}, {}, true],
  ['a second debit on its way', { payments: [payment('06-09 pending', { id: 2 })] }, {}, {}, false],
])('after a failure, %s', (_case, fields, contractFields, paymentFields, isOffered) => {
  const failed = payment('06-02 failed', paymentFields)
  const payments = [failed, ...(fields.payments ?? [])]
  const all = history({
    contractsBillingHistory: [{ contract: { ...contract, ...contractFields }, payments }],
    ...fields,
  })
  const offer = { contractId: 451, contractType: 'policy_option' }
  expect(contractToPay(all, failed)).toEqual(isOffered ? offer : null)
  expect(getFirstContractFromBillingHistory(all)).toMatchObject({ id: 451 })
  expect(getFirstContractFromBillingHistory(history({}))).toBeUndefined()
})

test.each([
  ['open', {}, 'succeeded', true],
  ['paid', { settlementStatus: 'fully_settled' }, 'succeeded', false],
  ['about to be paid', {}, 'pending', false],
] as const)(
  'the next debit has passed, and the invoice of a failed one is %s',
  (_, fields, status, isOwed) => {
    const failed = payment('04-05 failed', { id: 1, invoice: { id: 41 } })
    const again = payment(`06-05 ${status}`, { id: 3, invoice: { id: status === 'pending' ? 41 : 43 } })
    const payments = [failed, payment('05-05 succeeded', { id: 2, invoice: { id: 42 } }), again]
    const all = history({
      payments,
      invoices: [{ ...older, id: 41, ...fields }],
      contractsBillingHistory: [{ contract, payments }],
    })
    const owed = { contractId: 451, contractType: 'policy_option' }
    expect(contractToPay(all, failed)).toEqual(isOwed ? owed : null)
  },
)

test.each([
  ['06-05 pending', 41, true],
  ['06-05 card pending', 41, false],
  ['06-05 failed', 41, false],
  ['06-05 pending', 42, false],
])('%s for invoice %i: invoice 41 is being paid %s', (text, id, isPaid) => {
  expect(isInvoiceBeingPaid({ payments: [payment(text, { invoice: { id } })] }, { id: 41 })).toBe(isPaid)
})

test('a refused instalment can still be paid once the next debit has passed', () => {
  const failed = payment('04-05 failed', { id: 1, installment: { dueDate: '2026-04-05' } })
  const payments = [failed, payment('05-05 succeeded', { id: 2, invoice: { id: 42 } })]
  const all = history({ payments, contractsBillingHistory: [{ contract, payments }] })
  expect(contractToPay(all, failed)).toEqual({ contractId: 451, contractType: 'policy_option' })
})

test('an older debt waits while a debit is to take the newest invoice, unless debits are suspended', () => {
  const failed = payment('04-05 failed', { id: 1, invoice: { id: 41 } })
  const payments = [failed, payment('05-05 succeeded', { id: 2, invoice: { id: 42 } })]
  const owed = (fields: Partial<BilledContract>) =>
    contractToPay(
      history({
        payments,
        invoices: [
          { ...invoice('2026-04-01', '2026-03-28', '2026-03-29'), id: 41 },
          { ...older, id: 43 },
        ],
        contractsBillingHistory: [{ contract: { ...contract, ...fields }, payments }],
      }),
      failed,
    )
  expect(owed({})).toBeNull()
  expect(owed(suspended)).toEqual({ contractId: 451, contractType: 'policy_option' })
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

const passed = payment('05-14 succeeded')

test.each<[string, Partial<BillingHistory>, Partial<BilledContract>, number, boolean]>([
  ['this month’s invoice', {}, {}, 2250, true],
  ['a first premium, for which nobody may have signed', { payments: [] }, {}, 2250, false],
  ['an older debt too', {}, {}, 4500, false],
  [
    'an equal debt, while the invoice is paid in parts',
    { installmentPlans: [{ installments: [{ dueDate: '2026-07-01' }] }] },
    {},
    2250,
    false,
  ],
  [
    'that invoice, whose debit has failed',
    { payments: [passed, payment('06-14 failed', { id: 2 })] },
    {},
    2250,
    false,
  ],
  ['that invoice, and debits are suspended', {}, suspended, 2250, false],
  ['that invoice, on a contract that is paid by card', {}, { paymentMethod: null }, 2250, false],
])('what is due is %s: the next debit takes it', (_, fields, contractFields, due, isDebited) => {
  const billed = { contract: { ...contract, ...contractFields }, payments: [passed] }
  const invoices = [{ ...older, issuedDate: '2026-06-12', id: 41, amount: 2250 }]
  const all = history({ invoices, payments: [passed], contractsBillingHistory: [billed], ...fields })
  const toPay = { contractId: 451, contractType: 'policy_option' } as const
  expect(isYetToBeDebited(all, toPay, due)).toBe(isDebited)
})
