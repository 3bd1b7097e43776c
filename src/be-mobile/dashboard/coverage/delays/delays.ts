import type { WaitingPeriod } from '@/api-sdk/be/records/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { parseDate } from '@/foundation/dates'
import { CoverageCategoryEnum } from '../categories'

/** Unlike other days, its end is one moment for everybody: midnight UTC, as `endDate` begins. */
export const isWaitingPeriodActive = (waitingPeriod: WaitingPeriod | null | undefined) =>
  !!waitingPeriod && Date.now() <= Date.parse(waitingPeriod.endDate)

const { Hospitalization, Dental, Optics } = CoverageCategoryEnum
const WAITING_CATEGORIES = [Hospitalization, Dental, Optics] as const
type WaitingCategory = (typeof WAITING_CATEGORIES)[number]

export const isCoverageCategoryConcernedByWaitingPeriod = (category: string): category is WaitingCategory =>
  WAITING_CATEGORIES.some((concerned) => concerned === category)

export const waitingPeriodKeyOf = (category: WaitingCategory) =>
  `app:coverage.${category}.waitingPeriodBanner.content` as const

type Enrolled = Pick<BeDependent, 'startDate'>

/** The person's cover starts on a later day of the phone's calendar. */
export const isFutureDependent = ({ startDate }: Enrolled) =>
  !!startDate && parseDate(startDate).getTime() > Date.now()

export const hasActiveDependents = (dependents: readonly Enrolled[]) => !dependents.every(isFutureDependent)
