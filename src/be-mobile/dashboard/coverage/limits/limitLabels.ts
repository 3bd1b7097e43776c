import type { InsuranceLimit } from '@/api-sdk/be/records/cover'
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

/** A stay over New Year counts towards the limits of both years. */
export function otherYearOf({ startDate }: Pick<InsuranceLimit, 'startDate'>, today: string) {
  const year = startDate?.slice(0, 4)
  return year === today.slice(0, 4) ? undefined : year
}
