/*
 * Checks when an event keeps the next day closed, how an event's progress is turned into a day,
 * and which events count as settled when a member is moved ahead. Programmes are built from short
 * pairs of kind and progress.
 */
import type { HealthProgram } from '../program/HealthProgram'
import { defaultProgramState } from '../state/healthPrograms'
import { completeEventsBefore, findEventOfDay, isBlockedByEvent } from './dayEvents'

const kinds = { checkup: 'Checkup', film: 'Video' }

/**
 * Ten days make the shares easy to follow: '50%' is day 5 and '100%' is day 10. The tasks are
 * empty because only their number is read. Slugs join both parts, as in 'checkup-3d', which the
 * event states below rely on.
 */
function programWith(...events: [kind: keyof typeof kinds, progress: string][]) {
  return {
    coaches: [{ medicalAdminId: 'noe' }],
    tasks: Array.from({ length: 10 }),
    postExerciseFlow: {
      events: events.map(([kind, progress]) => ({
        __typename: `HealthProgramPostExercise${kinds[kind]}EventRecord`,
        slug: `${kind}-${progress}`,
        progress,
      })),
    },
  } as HealthProgram
}

/**
 * The id matches the programme's one coach; without that match no check-up would block.
 */
const state = { ...defaultProgramState, assignedCoachMedicalAdminId: 'noe' }

// In the row with two events on day 3, the film is listed first and is the one found, so the
// check-up behind it isn't considered.
test.each<[string, HealthProgram, object, boolean]>([
  ['a check-up', programWith(['checkup', '3d']), {}, true],
  ['a check-up of another day', programWith(['checkup', '50%']), {}, false],
  [
    'a check-up that was answered',
    programWith(['checkup', '3d']),
    { eventStates: { 'checkup-3d': 'done' } },
    false,
  ],
  [
    'a check-up that couldn’t be sent',
    programWith(['checkup', '3d']),
    { eventStates: { 'checkup-3d': 'excused' } },
    false,
  ],
  [
    'a check-up without a coach, whom nobody could send',
    programWith(['checkup', '3d']),
    { assignedCoachMedicalAdminId: undefined },
    false,
  ],
  ['a check-up whose coach has left', { ...programWith(['checkup', '3d']), coaches: [] }, {}, false],
  ['a film', programWith(['film', '3d']), {}, false],
  ['a check-up behind a film of the same day', programWith(['film', '3d'], ['checkup', '3d']), {}, false],
  ['nothing', { ...programWith(), postExerciseFlow: null }, {}, false],
])('%s after the third day closes the fourth', (_, program, changes, expected) => {
  expect(isBlockedByEvent(program, { ...state, ...changes }, 3, true)).toBe(expected)
  // Whoever keeps their messages private can't answer.
  expect(isBlockedByEvent(program, { ...state, ...changes }, 3, false)).toBe(false)
})

test('an event has a day, and those of finished days can be settled together', () => {
  // 'soon' names no day and is dropped, while '12d' is brought back to day 10, the last one.
  const program = programWith(
    ['checkup', '100%'],
    ['film', '50%'],
    ['film', 'soon'],
    ['film', '1d'],
    ['film', '12d'],
  )
  // Day 10 has two events, and the check-up wins because sorting keeps the listed order within a
  // day.
  const days = [1, 2, 5, 10].map((day) => findEventOfDay(program, day)?.slug)
  expect(days).toEqual(['film-1d', undefined, 'film-50%', 'checkup-100%'])
  expect(completeEventsBefore(program, 6)).toEqual({ 'film-1d': 'done', 'film-50%': 'done' })
  // The given day itself isn't included, so the film of day 1 stays open.
  expect(completeEventsBefore(program, 1)).toEqual({})
})
