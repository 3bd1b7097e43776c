import { msToTimeString } from './durations'

test.each([
  [65_000, '1:05'],
  [59_800, '1:00'],
  [-400, '0:00'],
  [NaN, '0:00'],
])('%d ms read %s', (ms, text) => expect(msToTimeString(ms)).toBe(text))
