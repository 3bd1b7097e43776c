// What the league says of its week. `now` is always what a clock in Paris shows.
import type { Translate } from '@/foundation/texts'
import { inParis } from '../../calendar'

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const [SUNDAY, MONDAY, SATURDAY] = [0, 1, 6]

type CountdownKey =
  `walkingChallenge:leaderboardScreen.${'firstDay' | 'xMinutesLeft' | 'xHoursLeft' | 'xDaysLeft'}`

interface Countdown {
  t: Translate<CountdownKey>
  now?: Date
}

/** Until Sunday at 20:00, when the results are settled. */
export function getRemainingDurationMessage({ t, now = inParis() }: Countdown) {
  const day = now.getDay()
  if (day === MONDAY) return t('walkingChallenge:leaderboardScreen.firstDay')

  // Sunday is day 0, and the remainder keeps it on the same day: Tuesday gives 5, Saturday 1,
  // Sunday 7 % 7 = 0.
  const untilSunday = (7 - day) % 7
  // A date past the month's end rolls over into the next month, so the sum needs no check.
  const end = new Date(now.getFullYear(), now.getMonth(), now.getDate() + untilSunday, 20)
  const left = end.getTime() - now.getTime()
  if (day === SUNDAY && now.getHours() >= 19)
    return t('walkingChallenge:leaderboardScreen.xMinutesLeft', { minutesLeft: Math.ceil(left / MINUTE) })

  // Hours are rounded up before days are. Friday at 23:59 leaves 44 h 1 min, so 45 hours, and 45 /
  // 24 rounds up to 2 days.
  const hoursLeft = Math.ceil(left / HOUR)
  return day === SUNDAY || day === SATURDAY
    ? t('walkingChallenge:leaderboardScreen.xHoursLeft', { hoursLeft })
    : t('walkingChallenge:leaderboardScreen.xDaysLeft', { daysLeft: Math.ceil(hoursLeft / 24) })
}

/**
 * Any week but 0 counts as past, before `isFrozen` is looked at. A frozen week has Monday's text
 * on every day except Sunday.
 */
export function subtitleKey(week: number, isFrozen: boolean, now = inParis()) {
  if (week) return 'walkingChallenge:leaderboardScreen.pastWeekLeaderboard.subtitle'
  if (!isFrozen) return 'walkingChallenge:leaderboardScreen.firstWinBerries'
  return now.getDay() === SUNDAY
    ? 'walkingChallenge:leaderboardScreen.weekFrozenLeaderboard.sundaySubtitle'
    : 'walkingChallenge:leaderboardScreen.weekFrozenLeaderboard.mondaySubtitle'
}
