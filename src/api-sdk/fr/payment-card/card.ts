import {
  fitShape,
  mutation,
  orElse,
  orFalse,
  query,
  url,
  wholeList,
  type FieldShapes,
  type Id,
} from '../../core'

export interface PaymentCardSummary {
  /** "never_used" until the first payment. */
  status: string
  kivoBalance?: {
    referenceDate: string
    amountInCents: number
    totalPaidAmountInCents: number
    totalCoveredAmountInCents: number
  } | null
  /** The next debit of what the card paid and the insurance didn't cover. */
  nextRecovery?: {
    recoverySessionId: Id
    recoveryDate: string
    totalAmountToRecoverInCents: number
    totalPaidAmountInCents: number
    paymentsCount: number
  } | null
  latestPayment?: {
    date: string
    /** Negative, as in the transactions. */
    amountInCents: number
    merchantName: string
    /** "rejected" for a refused payment. */
    status: string
    isRecovered: boolean
  } | null
}

const summaryShape: FieldShapes<PaymentCardSummary> = {
  status: 'string',
  'kivoBalance?': {
    referenceDate: 'string',
    amountInCents: 'number',
    totalPaidAmountInCents: 'number',
    totalCoveredAmountInCents: 'number',
  },
  'nextRecovery?': {
    recoverySessionId: 'id',
    recoveryDate: 'string',
    totalAmountToRecoverInCents: 'number',
    totalPaidAmountInCents: 'number',
    paymentsCount: 'number',
  },
  'latestPayment?': {
    date: 'string',
    amountInCents: 'number',
    merchantName: 'string',
    status: 'string',
    isRecovered: orFalse,
  },
}

export interface BalanceTransaction {
  id: Id
  date: string
  merchantName: string
  amountInCents?: number | null
}

const transactionShape: FieldShapes<BalanceTransaction> = {
  id: 'id',
  date: 'string',
  merchantName: orElse('string', ''),
  'amountInCents?': 'number',
}

export interface RecoveryDebt {
  debt: { totalAmountToRecoverInCents: number; totalPaidAmountInCents: number }
  recoverySession: { recoveryDate: string; periodStartDate: string; periodEndDate: string }
  transactions: BalanceTransaction[]
}

export interface CardNumbers {
  holderName: string
  cardNumber: string
  expiresOn: string
  securityCode: string
}

export const useKivoPaymentCardSummaryQuery = query((userId: Id) => ({
  key: ['kivoPaymentCardSummaryQuery', { userId }],
  get: url<PaymentCardSummary>`/users/${userId}/kivo_payment_card/summary`,
  shape: summaryShape,
}))

export const useKivoPaymentCardRecoveryDebtQuery = query((userId: Id, recoverySessionId: Id) => ({
  key: ['kivoPaymentCardRecoveryDebtQuery', { userId, recoverySessionId }],
  get: url<RecoveryDebt>`/users/${userId}/kivo_payment_card/recovery_session/${recoverySessionId}/debt`,
  shape: {
    debt: { totalAmountToRecoverInCents: 'number', totalPaidAmountInCents: 'number' },
    recoverySession: { recoveryDate: 'string', periodStartDate: 'string', periodEndDate: 'string' },
    transactions: wholeList(transactionShape),
  },
}))

export const useKivoBalanceTransactionsQuery = query(() => ({
  key: ['kivoBalanceTransactions'],
  get: url<BalanceTransaction[]>`/kivo_balance/transactions`,
  shape: [transactionShape],
}))

const numbersShape = {
  holderName: 'string',
  cardNumber: 'string',
  expiresOn: 'string',
  securityCode: 'string',
} as const

const useReveal = mutation({
  ifLost: 'again',
  async send(_: void, { api }) {
    const numbers = fitShape<CardNumbers>(await api.post(url<unknown>`/kivo_pay/cards/numbers`), numbersShape)
    if (!numbers.fits) throw new Error('Not a card')
    return numbers.value
  },
})

/** The numbers go with the screen that asked: the cache would keep a write's answer for minutes. */
export const useKivoPayCardNumbersMutation = () => useReveal({ gcTime: 0 })
