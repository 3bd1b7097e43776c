/**
 * Writes counts and durations as text with string operations alone, whatever the locale. The
 * pattern matches places, not characters: 1234567 is split before 234 and 567.
 */
const RE_NUM_WITH_SPACES = /\B(?=(\d{3})+(?!\d))/g

/** "12 345", with spaces that don't break. */
export function numberWithSpaces(number: number) {
  return String(number).replace(RE_NUM_WITH_SPACES, '\u00a0')
}

const zeroPadded = (number: number) => String(number).padStart(2, '0')

/** "09:59", and "01:00:00" from an hour on. */
export function formatMMSS(ms: number) {
  // Part of a second is dropped: 59 999 ms gives "00:59".
  const seconds = Math.floor(ms / 1000)
  const hours = Math.floor(seconds / 3600)
  const rest = [Math.floor(seconds / 60) % 60, seconds % 60].map(zeroPadded).join(':')
  return hours ? `${zeroPadded(hours)}:${rest}` : rest
}
