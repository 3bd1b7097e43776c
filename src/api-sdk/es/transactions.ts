import { formatDate } from '@/foundation/dates'
import { forCurrentUser, query, search, url, type Id, type Shape } from '../core/endpoints'

/** A payment under a benefit, or the monthly charge of a health product. Amounts are cents. */
export interface Transaction {
  ref: string
  name: string
  amount: number
  status: string
  /** An enrolment's type, or one that this version doesn't know. */
  benefitType?: string | null
  /** In UTC, unless it names an offset. */
  effectiveAt: string
}

const transactionShape = {
  ref: 'string',
  name: 'string',
  amount: 'number',
  status: 'string',
  'benefitType?': 'string',
  effectiveAt: 'string',
} as const satisfies Shape<Transaction>

/** Who paid a transaction. */
export interface TransactionAllowance {
  consumedAllowance?: number | null
  consumedSalarySacrifice?: number | null
  /** It may come as a negative amount. */
  taxSavings?: number | null
}

export interface TransactionKey {
  ref: string
  benefitType?: string
}

export const useGetUserTransactions = forCurrentUser(
  query((userId: Id, { fromDate, toDate }: { fromDate: Date; toDate: Date }) => {
    const [from, to] = [fromDate, toDate].map((date) => formatDate(date, 'yyyy-mm-dd'))
    return {
      key: ['UserTransactions', userId, from, to],
      get: url<Transaction[]>`/users/${userId}/transactions?from_date=${from}&to_date=${to}`,
      shape: [transactionShape],
    }
  }),
)

export const useGetTransaction = forCurrentUser(
  query((userId: Id, { ref, benefitType }: TransactionKey) => ({
    key: ['Transaction', userId, ref, benefitType ?? null],
    get: search(url<Transaction>`/users/${userId}/transaction/${ref}`, { benefit_type: benefitType }),
    shape: transactionShape,
  })),
)

/** Idle without a benefit type. */
export const useGetTransactionAllowance = forCurrentUser(
  query((userId: Id, { ref, benefitType }: TransactionKey) => ({
    key: ['TransactionAllowance', userId, ref, benefitType ?? null],
    get: url<TransactionAllowance>`/users/${userId}/transaction/${ref}/allowance?benefit_type=${benefitType}`,
    shape: { 'consumedAllowance?': 'number', 'consumedSalarySacrifice?': 'number', 'taxSavings?': 'number' },
  })),
)

/** How the keys of all that a new payment changes begin. */
export const CHANGED_BY_PAYMENT = ['UserTransactions', 'Transaction', 'TransactionAllowance', 'UserBalances']
