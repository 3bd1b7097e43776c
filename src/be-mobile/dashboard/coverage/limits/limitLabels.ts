import type { InsuranceLimit } from '@/api-sdk/be/records/cover'
import { hasEnded, hasStarted } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import type { BeT } from '../../../typed'

const LIMITS_EMOJIS = new Map([
  ['ambulatory', '🩺'],
  ['hospitalization', '🏥'],
  ['dental', '🦷'],
  ['severe_illness', '🤕'],
  ['pre_post', '🗓️'],
])

export const limitEmoji = (limitType: string) => LIMITS_EMOJIS.get(limitType) ?? '🧾'

/** In small letters, to stand inside a sentence. */
export const limitName = (limitType: string | null, t: BeT) =>
  t.fromServer(`app:coverage.limits.type.${limitType}`) ?? t('app:coverage.limits.type.other')

/** Nothing unless both amounts are known. Zero is an amount. */
export function consumptionOf(limit: InsuranceLimit) {
  const { consumedAmountInCents: used, effectiveLimitAmountInCents: total } = limit
  if (typeof used !== 'number' || typeof total !== 'number') return undefined
  return {
    text: `${formatCentsAmountWithCurrency(used)} / ${formatCentsAmountWithCurrency(total)}`,
    share: used / total,
  }
}

/** The year of a limit that doesn't count today: a stay over New Year uses those of both years. */
export function otherYearOf({ startDate, endDate }: InsuranceLimit, today: string) {
  if (endDate && hasEnded(endDate, today)) return endDate.slice(0, 4)
  return startDate && !hasStarted(startDate, today) ? startDate.slice(0, 4) : undefined
}
