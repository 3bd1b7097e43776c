/*
 * Checks the total length, the current step and the split into hours, minutes and seconds, with
 * numbers that fall on the edges between steps.
 */
import {
  getCurrentStep,
  getMillisecondsToHoursMinutesSeconds,
  getTotalTime,
  type CurrentBreathingStep,
} from './breathingTime'

/**
 * One round of `box` takes 16 s and two take 32 s. With the 3.3 s of `plain` the sequence lasts
 * 35,300 ms.
 */
const box = { repetitions: 2, inhale: 4, inhaleHold: 4, exhale: 4, exhaleHold: 4 }
const plain = { repetitions: 1, inhale: 1.1, inhaleHold: 0, exhale: 2.2, exhaleHold: 0 }
const sequence = [box, plain]

test.each([
  [[], 0],
  [[plain], 3300],
  [sequence, 35_300],
])('the rhythms %j last %i ms', (rhythms, total) => expect(getTotalTime(rhythms)).toBe(total))

// At 13,000 ms three steps of 4 s are over and the fourth has run 1 s, so 3000 remain. An exact
// edge belongs to the next step, as at 4000 and 16,000.
test.each<[number, CurrentBreathingStep['type'] | undefined, number | undefined]>([
  [0, 'inhale', 4000],
  [3999, 'inhale', 1],
  [4000, 'inhaleHold', 4000],
  [13_000, 'exhaleHold', 3000],
  [16_000, 'inhale', 4000],
  [32_000, 'inhale', 1100],
  // A step of no length is left out.
  [34_000, 'exhale', 1300],
  [35_300, undefined, undefined],
])('after %i ms comes %s, for %s ms', (timePassed, type, remainingTime) =>
  expect(getCurrentStep(sequence, timePassed, true)).toEqual(type && { type, remainingTime }),
)

test('no step comes before the start', () => expect(getCurrentStep(sequence, 0, false)).toBeUndefined())

test.each([
  [-1, 0, 0, 0],
  [59_999, 0, 0, 59],
  [750_000, 0, 12, 30],
  [3_661_000, 1, 1, 1],
])('%i ms are %i h %i min %i s', (ms, hours, minutes, seconds) =>
  expect(getMillisecondsToHoursMinutesSeconds(ms)).toEqual({ hours, minutes, seconds }),
)
