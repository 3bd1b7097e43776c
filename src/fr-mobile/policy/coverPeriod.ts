// Days are "yyyy-mm-dd": the order of these texts is that of the calendar.
import { readToday } from '@/foundation/dates'

interface Period {
  startDate?: string | null
  endDate?: string | null
  /** After a job, the cover has no end yet, but a latest possible one. */
  maxAniEndOn?: string | null
  isEnded?: boolean
  /** It never was, or never will be. */
  isCancelled?: boolean
}
type MaybePeriod = Period | null | undefined

const daysOf = (periods: MaybePeriod[], ...names: ('startDate' | 'endDate' | 'maxAniEndOn')[]) =>
  periods.flatMap((period) => names.flatMap((name) => period?.[name]?.slice(0, 10) ?? [])).sort()

/**
 * When somebody's cover begins and ends. Pass their own record from the family's list too: a relative may join a
 * running policy later than its holder, and leave it earlier.
 */
export function getCoverPeriod(policy: MaybePeriod, person?: MaybePeriod, today = readToday()) {
  const firstDay = daysOf([policy, person], 'startDate').at(-1)
  const lastDay = daysOf([policy, person], 'endDate', 'maxAniEndOn')[0]
  const hasStopped = [policy, person].some((period) => period?.isEnded || period?.isCancelled)
  const isOver = hasStopped || (lastDay !== undefined && lastDay < today)
  const hasBegun = firstDay !== undefined && firstDay <= today
  return { firstDay, lastDay, state: isOver ? 'over' : hasBegun ? 'running' : 'toCome' } as const
}

/** `person` is for the present policy, which tells of each relative. */
export function isCoveredOn(day: string, cover: Period, person?: MaybePeriod) {
  if (cover.isCancelled || person?.isCancelled) return false
  const { firstDay, lastDay } = getCoverPeriod(cover, person)
  return firstDay !== undefined && firstDay <= day && (lastDay === undefined || day <= lastDay)
}

/**
 * Whether a relative, or an option, leaves a policy that goes on without them. When a policy ends, everybody's last day is
 * its own.
 */
export const isLeavingPolicy = (policy: Period | null, { endDate }: Period) =>
  Boolean(endDate) && getCoverPeriod(policy, { endDate }).lastDay !== getCoverPeriod(policy).lastDay
