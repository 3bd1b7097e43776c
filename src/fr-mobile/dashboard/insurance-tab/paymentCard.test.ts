import type { PaymentCardSummary } from '@/api-sdk/fr/payment-card/card'
import { formatDate } from '@/foundation/dates'
import { describePaymentCard } from './paymentCard'

const today = '2025-03-07'
const recoveryIn = (days: number, totalAmountToRecoverInCents = 3500) => ({
  nextRecovery: {
    recoverySessionId: 1,
    recoveryDate: formatDate(new Date(2025, 2, 7 + days), 'yyyy-mm-dd'),
    totalAmountToRecoverInCents,
    totalPaidAmountInCents: 9000,
    paymentsCount: 3,
  },
})
const paid = (status: string, isRecovered = false) => ({
  latestPayment: { status, isRecovered, amountInCents: -2400, date: '2025-03-07', merchantName: 'Pharmacie' },
})

test.each<[Partial<PaymentCardSummary>, string, boolean]>([
  [{ status: 'never_used', ...recoveryIn(1) }, 'cardNotUsedYet', true],
  [{ ...recoveryIn(9), ...paid('rejected') }, 'recoveryIncoming', true],
  [recoveryIn(-2), 'recoveryIncoming', true],
  [{ ...recoveryIn(10), ...paid('rejected') }, 'lastPaymentRejected', false],
  [{ ...recoveryIn(1, 0), ...paid('accepted') }, 'lastPaymentNotRecovered', false],
  [paid('accepted', true), 'cardNotUsedThisMonth', false],
])('case %#', (info, line, showsDebit) => {
  const { key, debit } = describePaymentCard({ status: 'used', ...info }, today)
  expect([key.split('.')[1], Boolean(debit)]).toEqual([line, showsDebit])
})

test('a payment reads as a positive sum', () => {
  const { values } = describePaymentCard({ status: 'used', ...paid('accepted') }, today)
  expect(values).toMatchObject({ amount: expect.stringMatching(/^€?24/), merchantName: 'PHARMACIE' })
})
