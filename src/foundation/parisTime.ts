/** The last Sunday of a month at 1:00 UTC, when the clocks of all Europe change. */
function clockChange(year: number, month: number) {
  const last = new Date(Date.UTC(year, month + 1, 0, 1))
  return last.setUTCDate(last.getUTCDate() - last.getUTCDay())
}

/**
 * The moment as a clock in Paris shows it: hour, minute and weekday read as they do there. Phones can't be asked
 * for another zone's time, so the rule of the European summer is written out.
 */
export function adjustDateToParisTimezone(date: Date) {
  const year = date.getUTCFullYear()
  const isSummer = date.getTime() >= clockChange(year, 2) && date.getTime() < clockChange(year, 9)
  return adjustDateToOffset(date, isSummer ? 2 : 1)
}

/** The same for a clock that is `hours` ahead of UTC all year. */
export function adjustDateToOffset(date: Date, hours: number) {
  const there = new Date(date.getTime() + hours * 3_600_000)
  return new Date(
    there.getUTCFullYear(),
    there.getUTCMonth(),
    there.getUTCDate(),
    there.getUTCHours(),
    there.getUTCMinutes(),
    there.getUTCSeconds(),
    there.getUTCMilliseconds(),
  )
}
