// What comes after a day of a programme: a film, a check-up, a session or a reward.
import { findAssignedCoach } from '../program/assignedCoach'
import { getProgressAsDay } from '../program/descriptions'
import type { HealthProgram } from '../program/HealthProgram'
import type { HealthProgramState } from '../state/HealthProgramState'

type Program = Pick<HealthProgram, 'tasks' | 'postExerciseFlow'>
export type EventOf<P extends Program> = NonNullable<P['postExerciseFlow']>['events'][number]
type State = Pick<HealthProgramState, 'eventStates' | 'assignedCoachMedicalAdminId'>

/** By day, and on one day as the editors list them. One that names no day never comes. */
export function getDatedEvents<P extends Program>({ tasks, postExerciseFlow }: P) {
  const events: EventOf<P>[] = postExerciseFlow?.events ?? []
  return events
    .flatMap((event) => {
      const day = getProgressAsDay(event.progress, tasks.length)
      // What would come after the last day comes on it.
      return typeof day === 'number' ? { event, day: Math.min(day, tasks.length) } : []
    })
    .sort((one, other) => one.day - other.day)
}

export const findEventOfDay = <P extends Program>(program: P, day: number) =>
  getDatedEvents(program).find((dated) => dated.day === day)?.event

export const isEventCompleted = ({ slug }: { slug: string }, state: State | undefined) =>
  state?.eventStates[slug] === 'done'

/**
 * The coach asks the questions of a check-up. Without one it can't be opened, and must hold nobody up. Nor must one
 * whose answers can't be sent, because the team is away or the member hasn't agreed to medical messages.
 */
export const isMandatoryEvent = (
  { __typename, slug }: Pick<EventOf<Program>, '__typename' | 'slug'>,
  program: Pick<HealthProgram, 'coaches'>,
  state: State | undefined,
  mayAnswer: boolean,
) =>
  __typename === 'HealthProgramPostExerciseCheckupEventRecord' &&
  mayAnswer &&
  state?.eventStates[slug] !== 'excused' &&
  findAssignedCoach(program, state) !== undefined

/** Whether the day after stays closed until the member has been through this day's event. */
export function isBlockedByEvent(
  program: HealthProgram,
  state: State | undefined,
  day: number,
  mayAnswer: boolean,
) {
  const event = findEventOfDay(program, day)
  if (!event || isEventCompleted(event, state)) return false
  return isMandatoryEvent(event, program, state, mayAnswer)
}

/** Those of the days before the given one, as if the member had been through them. */
export const completeEventsBefore = (program: Program, day: number): HealthProgramState['eventStates'] =>
  Object.fromEntries(
    getDatedEvents(program).flatMap((dated) => (dated.day < day ? [[dated.event.slug, 'done']] : [])),
  )
