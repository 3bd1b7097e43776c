import { stepCounter } from '@/platform/stepCounter'
import {
  getEndOfMonth,
  getEndOfToday,
  getEndOfWeek,
  getEndOfYesterday,
  getStartOfMonth,
  getStartOfToday,
  getStartOfWeek,
  getStartOfYesterday,
} from '../calendar'

export interface Interval {
  from: Date
  /** Without it, until now. */
  to?: Date
}

/** Null when the phone has no value: then nobody knows, which isn't 0. */
export type Steps = number | null

export async function fetchStepsFromSamples({ from, to }: Interval): Promise<Steps> {
  try {
    const steps = await stepCounter.getStepCountFrom(from.toISOString(), to?.toISOString())
    return steps === null ? null : Math.floor(steps)
  } catch {
    return null
  }
}

/** The phone's own totals and its single readings give the same count. */
export const fetchStepsFromStatistics = fetchStepsFromSamples

export const fetchDaySteps = () => fetchStepsFromStatistics({ from: getStartOfToday(), to: getEndOfToday() })
export const fetchYesterdaySteps = () =>
  fetchStepsFromStatistics({ from: getStartOfYesterday(), to: getEndOfYesterday() })
export const fetchWeekSteps = () => fetchStepsFromStatistics({ from: getStartOfWeek(), to: getEndOfWeek() })
export const fetchMonthSteps = () =>
  fetchStepsFromStatistics({ from: getStartOfMonth(), to: getEndOfMonth() })
export const fetchTotalSteps = fetchStepsFromStatistics
export const fetchBriskSteps = fetchStepsFromSamples
