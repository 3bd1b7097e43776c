import type { CoverageInfo } from '@/api-sdk/be/records/cover'
import { parseDate, utcToday } from '@/foundation/dates'

/** Without an answer, none of these holds. */
type Info = CoverageInfo | null | undefined

export const coverageWillStart = (info: Info) =>
  !!info?.coverageStartDate && parseDate(info.coverageStartDate) > utcToday()

export const notOnboarded = (info: Info) => info?.isOnboarded === false

/** This holds for a member who isn't onboarded too. */
export const noCoverage = (info: Info) => !!info && (!info.coverageStartDate || notOnboarded(info))

/** The last day is still covered. */
export const coverageHasEnded = (info: Info) =>
  !!info?.coverageEndDate && parseDate(info.coverageEndDate) < utcToday()
