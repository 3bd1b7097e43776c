import type { HealthCoverage, WaitingPeriod } from '@/api-sdk/be/records/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { hasStarted } from '@/foundation/dates'
import { CoverageCategoryEnum } from '../categories'

/** It is over as `endDate` begins. */
export const isWaitingPeriodActive = (waitingPeriod: WaitingPeriod | null | undefined, today: string) =>
  !!waitingPeriod && !hasStarted(waitingPeriod.endDate, today)

export const hasHospitalCard = (cover: HealthCoverage | undefined, today: string) =>
  !!cover?.hospitalization && !isWaitingPeriodActive(cover.waitingPeriod, today)

const { Hospitalization, Dental, Optics } = CoverageCategoryEnum
const WAITING_CATEGORIES = [Hospitalization, Dental, Optics] as const
type WaitingCategory = (typeof WAITING_CATEGORIES)[number]

export const isCoverageCategoryConcernedByWaitingPeriod = (category: string): category is WaitingCategory =>
  WAITING_CATEGORIES.some((concerned) => concerned === category)

export const waitingPeriodKeyOf = (category: WaitingCategory) =>
  `app:coverage.${category}.waitingPeriodBanner.content` as const

type Enrolled = Pick<BeDependent, 'startDate'>

/** The person's cover starts on a later day. */
export const isFutureDependent = ({ startDate }: Enrolled, today: string) =>
  !!startDate && !hasStarted(startDate, today)

/** Whoever starts with the holder of the policy waits together with them, and not for having joined late. */
export const hasJoinedLate = (person: Enrolled, family: readonly BeDependent[] | undefined, today: string) =>
  isFutureDependent(person, today) &&
  person.startDate !== family?.find(({ type }) => type === 'primary')?.startDate

export const hasActiveDependents = (dependents: readonly Enrolled[], today: string) =>
  dependents.some((one) => !isFutureDependent(one, today))
