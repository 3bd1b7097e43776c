import { useDispatch } from 'react-redux'
import type { FullHealthProgram, HealthProgram } from '../program/HealthProgram'
import { healthProgramActions, useHealthProgramSelector } from '../state/healthPrograms'
import { DONE_TASK_STATUSES } from '../state/HealthProgramState'
import { getTaskStatus } from '../state/taskRules'
import { useActiveTask } from '../state/useActiveTask'
import { findEventOfDay, isEventCompleted, isMandatoryEvent, type EventOf } from './dayEvents'
import { useMayWriteWithCoach } from './useMayWriteWithCoach'

/** What comes after each day, and how far the member is with it. */
export function usePostExerciseEvent<Program extends HealthProgram>(program: Program) {
  const dispatch = useDispatch()
  const state = useHealthProgramSelector(({ healthPrograms }) => healthPrograms[program.slug])
  const mayAnswer = useMayWriteWithCoach()
  const settle =
    (status: 'done' | 'excused') =>
    ({ slug: eventSlug }: { slug: string }) =>
      dispatch(healthProgramActions.updateEventStatus({ programSlug: program.slug, eventSlug, status }))
  return {
    getEventForDay: (day: number) => findEventOfDay(program, day),
    isMandatoryEvent: (event: EventOf<Program>) => isMandatoryEvent(event, program, state, mayAnswer),
    isEventCompleted: (event: { slug: string }) => isEventCompleted(event, state),
    completeEvent: settle('done'),
    /** It can't be completed at present. */
    excuseEvent: settle('excused'),
  }
}

/** What waits for the member since their last day, until they have been through it. */
export function usePostExerciseEventForLastCompletedTask(program: FullHealthProgram) {
  const state = useHealthProgramSelector(({ healthPrograms }) => healthPrograms[program.slug])
  const { lastCompletedTask } = useActiveTask(program)
  // On the first day, that is the day's own task.
  if (!lastCompletedTask || !DONE_TASK_STATUSES.includes(getTaskStatus(lastCompletedTask, state)))
    return undefined
  const event = findEventOfDay(program, lastCompletedTask.day)
  return event && !isEventCompleted(event, state) ? event : undefined
}
