import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { getCoverPeriod } from '../../../policy/coverPeriod'
import { toPeriod, type TypedPeriod } from '../period/period'
import type { UnsentPecRequest } from './feature'

/** How long before the arrival a request can be made. */
export const MAX_DAYS_AHEAD = 60

export const CARE_TYPES = [
  'surgery',
  'medicine',
  'maternity',
  'psychiatry',
  'rehabilitation',
  'other',
] as const

/** Those of the household whose cover runs or is to come. */
export const coveredAmong = (household: Beneficiary[], policy: Policy | null | undefined) =>
  policy ? household.filter((one) => getCoverPeriod(policy, one).state !== 'over') : []

export interface TypedStay extends TypedPeriod {
  establishment: string
  fax: string
  careType?: (typeof CARE_TYPES)[number]
}

/** Whoever dials "+33 (0)1 99 00 12 34" leaves the zero out. */
const digitsOf = (fax: string) => fax.replace(/(\d\D*)\(0\)/, '$1').replace(/[\s.()-]/g, '')

/** It may stay empty. The agreement holds health data: a number with a digit missing must not get it. */
export const isFaxValid = (fax: string) => /^(0\d{9}|(\+|00)[1-9]\d{8,13})?$/.test(digitsOf(fax))

/** Nothing while a field is wrong. */
export function toStay({ establishment, fax, careType, ...days }: TypedStay) {
  const period = toPeriod(days)
  if (!establishment.trim() || !isFaxValid(fax) || !careType || !period) return undefined
  return {
    establishment: establishment.trim(),
    establishmentFax: digitsOf(fax) || null,
    careType,
    careMt: null,
    careDate: period.startDate,
    careEndDate: period.endDate,
  }
}

export type Stay = NonNullable<ReturnType<typeof toStay>>

const daysUntil = ({ careDate }: Stay) => getNumberOfDaysBetweenDates(Date.now(), careDate)

export const canBeRequested = (stay: Stay) => daysUntil(stay) >= 0 && daysUntil(stay) <= MAX_DAYS_AHEAD

export const toUnsentRequest = (stay: Stay, patient: string): UnsentPecRequest => ({
  isCareInThePast: () => daysUntil(stay) < 0,
  localizedRequestMessage: (t) =>
    [
      t('app:hospitalPecRequest.message.start', {
        ...stay,
        patient,
        careType: t(`app:hospitalPecRequest.careType.${stay.careType}`),
      }),
      stay.careEndDate && t('app:hospitalPecRequest.message.departure', stay),
      stay.establishmentFax && t('app:hospitalPecRequest.message.fax', stay),
    ]
      .filter(Boolean)
      .join('\n'),
})
