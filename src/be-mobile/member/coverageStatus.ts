import type { CoverageInfo } from '@/api-sdk/be/records/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { hasEnded, hasStarted } from '@/foundation/dates'

/** Without an answer, none of these holds. */
type Info = CoverageInfo | null | undefined

export const notOnboarded = (info: Info) => info?.isOnboarded === false

/** The day of an enrolment that isn't finished promises nothing. */
export const coverageWillStart = (info: Info, today: string) =>
  !!info?.coverageStartDate && !notOnboarded(info) && !hasStarted(info.coverageStartDate, today)

/** Of one person. While nobody knows them, or once they have left the policy, the family's: nobody is covered before that. */
export const firstDayOfCover = (person: Pick<BeDependent, 'startDate'> | undefined, info: Info) =>
  person?.startDate ?? info?.coverageStartDate ?? null

/** This holds for a member who isn't onboarded too. */
export const noCoverage = (info: Info) => !!info && (!info.coverageStartDate || notOnboarded(info))

/** Nothing more can be added to a cover that has ended, or that never was. */
export const hasCoverToExtend = (info: Info, today: string) =>
  !!info && !noCoverage(info) && !coverageHasEnded(info, today)

export const isCoveredOn = (info: Info, day: string) =>
  !!info?.coverageStartDate &&
  !notOnboarded(info) &&
  hasStarted(info.coverageStartDate, day) &&
  !coverageHasEnded(info, day)

/** The last day is still covered. */
export const coverageHasEnded = (info: Info, today: string) =>
  !!info?.coverageEndDate && hasEnded(info.coverageEndDate, today)
