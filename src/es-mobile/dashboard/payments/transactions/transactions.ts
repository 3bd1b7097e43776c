import type { Transaction } from '@/api-sdk/es/transactions'
import { capitalize } from '@/design-system'
import {
  addMonths,
  formatDate,
  formatDay,
  getFirstDayOfMonth,
  newestFirst,
  type DateValue,
} from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { currentLanguage } from '@/foundation/texts'
import type { EsT } from '../../../typed'

/** This month and the twelve before it. West of Spain, the next one begins there first: its first day counts too. */
export const transactionWindow = (now: DateValue) => ({
  fromDate: addMonths(getFirstDayOfMonth(now), -12),
  toDate: addMonths(getFirstDayOfMonth(now), 1),
})

const monthOf = ({ effectiveAt }: Transaction) =>
  capitalize(formatDate(effectiveAt, currentLanguage() === 'es' ? "mmmm 'de' yyyy" : 'mmmm yyyy'))

/** By the phone's months, in the order in which the server first names them. */
export function groupByMonth(transactions: readonly Transaction[]) {
  const months = new Map<string, Transaction[]>()
  for (const transaction of transactions) {
    const month = monthOf(transaction)
    months.set(month, [...(months.get(month) ?? []), transaction])
  }
  return [...months].map(([key, rows]) => ({
    key,
    data: rows.sort((a, b) => newestFirst(a.effectiveAt, b.effectiveAt)),
  }))
}

export const isHealthInsurance = (benefitType: Transaction['benefitType']) =>
  benefitType === 'kivo_dravo' || benefitType === 'kivo_tirvela'

/** Nothing was charged. */
export const isVoid = ({ status }: Transaction) => ['declined', 'canceled', 'expired'].includes(status)

export function statusOf(transaction: Transaction) {
  const { status, benefitType } = transaction
  if (isVoid(transaction)) return status === 'declined' ? 'declined' : 'canceled'
  if (status === 'refunded') return 'refund'
  return isHealthInsurance(benefitType) || benefitType === 'nursery' ? 'recurring' : undefined
}

export const titleOf = ({ name }: Transaction) => name.replace(/(^|\s)\S/g, (start) => start.toUpperCase())

export function dateOf({ effectiveAt, benefitType }: Transaction, style: 'day' | 'date') {
  const time = isHealthInsurance(benefitType) ? '' : formatDate(effectiveAt, ', HH:MM')
  return formatDay(effectiveAt, style) + time
}

export const amountOf = ({ amount, benefitType }: Transaction, t: EsT) =>
  amount === 0 && isHealthInsurance(benefitType)
    ? t('app:payments.noCost')
    : formatCentsAmountWithCurrency(amount)
