/*
 * Checks which step follows another, with the list of steps worked out from the facts of each row.
 */
import { getAvailableSteps, getStepAfter, type PostExerciseStep } from './steps'

/**
 * With these facts all steps but talk-to-hp apply; a row overrides only what it is about.
 */
const all = {
  isEffective: true,
  hasExercisesToKeep: true,
  asksForReminders: true,
  hasEvent: true,
  hasNextDay: true,
}

// In the reminder row the step left is no longer in the list, and its place in the fixed order
// still leads on to the event.
test.each<[string, PostExerciseStep, Partial<typeof all>, PostExerciseStep]>([
  ['a good day', 'effectiveness', {}, 'favorite'],
  ['a good day without anything to keep', 'effectiveness', { hasExercisesToKeep: false }, 'reminder-time'],
  ['a bad day, whatever there is to keep', 'effectiveness', { isEffective: false }, 'talk-to-hp'],
  ['a message to the coach', 'talk-to-hp', { isEffective: false }, 'reminder-time'],
  ['a reminder time, which is then known', 'reminder-time', { asksForReminders: false }, 'event'],
  ['a check-up, which is then sent', 'event', { hasEvent: false }, 'reveal-next'],
  ['the programme’s last event', 'event', { hasNextDay: false }, 'reveal-done'],
])('after %s', (_, step, changes, expected) => {
  expect(getStepAfter(step, getAvailableSteps({ ...all, ...changes }))).toBe(expected)
})
