import type { Context } from 'hono'
import type { CardNumbers, PaymentCardSummary, RecoveryDebt } from '../../../src/api-sdk/fr/payment-card/card'
import { answer, day, found } from '../../http'
import type { Area } from '../../world'
import { frMembers } from '../members'

const RECOVERY_SESSION_ID = 8801

const entry = (id: number, daysAgo: number, merchantName: string, amountInCents: number) => ({
  id,
  date: day(-daysAgo),
  merchantName,
  amountInCents,
})

type Entry = ReturnType<typeof entry>

/** Who holds a card, by user id, with their transactions from the newest back. Read it with `world.state`. */
export const cardHolders = () =>
  new Map<number, Entry[]>().set(171, [
    entry(8711, 2, 'Remboursement', 665),
    entry(8710, 3, 'Pharmacie des Lilas', -2400),
    entry(8709, 8, 'Remboursement', 805),
    entry(8708, 9, 'Dr Marc Vasseur', -3000),
    entry(8707, 15, 'Remboursement', 800),
    entry(8706, 16, 'Centre dentaire', -3600),
  ])

const sum = (list: Entry[]) => list.reduce((total, one) => total + one.amountInCents, 0)
const paymentsOf = (list: Entry[]) => list.filter(({ amountInCents }) => amountInCents < 0)

const debtOf = (transactions: Entry[]): RecoveryDebt => ({
  debt: {
    totalAmountToRecoverInCents: -sum(transactions),
    totalPaidAmountInCents: -sum(paymentsOf(transactions)),
  },
  recoverySession: { recoveryDate: day(6), periodStartDate: day(-25), periodEndDate: day(5) },
  transactions,
})

function summaryOf(transactions: Entry[]): PaymentCardSummary {
  const payments = paymentsOf(transactions)
  const [latest] = payments
  if (!latest) return { status: 'never_used' }
  const { debt, recoverySession } = debtOf(transactions)
  return {
    status: 'used',
    kivoBalance: {
      referenceDate: day(),
      amountInCents: sum(transactions),
      totalPaidAmountInCents: debt.totalPaidAmountInCents,
      totalCoveredAmountInCents: sum(transactions) - sum(payments),
    },
    nextRecovery: {
      ...debt,
      recoverySessionId: RECOVERY_SESSION_ID,
      recoveryDate: recoverySession.recoveryDate,
      paymentsCount: payments.length,
    },
    latestPayment: {
      ...latest,
      status: 'accepted',
      isRecovered: false,
    },
  }
}

/** The card that pays for care. What the insurance doesn't cover is taken back once a month. */
export const frPaymentCard: Area = (world) => {
  const { api } = world
  const members = world.state(frMembers)
  const holders = world.state(cardHolders)
  const myCard = (c: Context) => holders.get(members.me(c).user.id)

  api.get('/kivo_balance/transactions', (c) => answer(myCard(c) ?? []))

  api.get('/users/:userId/kivo_payment_card/summary', (c) =>
    answer(summaryOf(holders.get(members.self(c).user.id) ?? [])),
  )

  api.get(`/users/:userId/kivo_payment_card/recovery_session/${RECOVERY_SESSION_ID}/debt`, (c) =>
    answer(debtOf(found(holders.get(members.self(c).user.id)))),
  )

  api.post('/kivo_pay/cards/numbers', (c) => {
    found(myCard(c))
    return answer({
      holderName: members.me(c).user.normalizedFullName ?? '',
      cardNumber: '4242424242424242',
      expiresOn: day(730),
      securityCode: '123',
    } satisfies CardNumbers)
  })
}
