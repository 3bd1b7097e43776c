import {
  addMonths,
  formatDate,
  formatNumericDay,
  getFirstDayOfMonth,
  getLastDayOfMonth,
} from '@/foundation/dates'
import { isNewborn } from '../../../../identity/family'
import type { FrT } from '../../../../typed'

export const OTHER_DATE = 'otherDate'
const TEXTS = 'frShared:beneficiaryStartDate'

const toDay = (date: Date) => formatDate(date, 'yyyy-mm-dd')
const later = (a: string, b: string) => (a > b ? a : b)
const earlier = (a: string, b: string) => (a < b ? a : b)

/** All days are "yyyy-mm-dd", so that no time zone moves one into another month. */
interface Days {
  /** Those of the policy. */
  firstDay?: string
  lastDay?: string
  birthDate?: string | null
  today?: string
}

/**
 * Whether a newborn has already lived some days on which the policy could have covered them, and none of which can be
 * chosen any more. Only support can settle the bills of those days.
 */
export const hasMissedDays = ({ firstDay = '', birthDate = null }: Days, earliest: string) =>
  birthDate !== null && isNewborn({ birthDate }) && later(firstDay, birthDate) < earliest

/** Until then, somebody can still join from the policy's very start. */
export const getLastDayToJoinFromStart = (coverageStart: string) => toDay(getLastDayOfMonth(coverageStart))

export function getBeneficiaryStartDateOptions(
  { firstDay: coverageStart, lastDay = '9999-12-31', birthDate, today = toDay(new Date()) }: Days,
  t: FrT,
) {
  if (!coverageStart)
    return { startDateRadioOptions: [], earliestAllowedDate: today, latestAllowedDate: today }

  const isFirstMonth = today <= getLastDayToJoinFromStart(coverageStart)
  const earliest = isFirstMonth ? later(coverageStart, birthDate ?? coverageStart) : today
  const shown = formatNumericDay(earliest)
  const label =
    earliest === coverageStart
      ? t(`${TEXTS}.coverageStart`, { startDate: shown })
      : t(`${TEXTS}.birthDate`, { birthDate: shown })

  const base = getFirstDayOfMonth(later(today, coverageStart))
  const offset = !isFirstMonth && today === toDay(base) ? 0 : 1
  const months = [0, 1, 2]
    .map((count) => toDay(addMonths(base, offset + count)))
    .filter((day) => day <= lastDay)
  return {
    startDateRadioOptions: [
      ...(isFirstMonth ? [{ label, value: earliest }] : []),
      ...months.map((value) => ({ label: formatDate(value, 'dd mmmm yyyy'), value })),
      // Else a newborn's parents would take the next month for the first day that there is.
      { label: t(isFirstMonth ? `${TEXTS}.otherDate` : `${TEXTS}.otherDate.fromToday`), value: OTHER_DATE },
    ],
    earliestAllowedDate: earliest,
    latestAllowedDate: earlier(lastDay, toDay(getLastDayOfMonth(addMonths(base, offset + 2)))),
  }
}
