/*
 * Turns a program's stored state into per-task statuses and carries each change through tracking,
 * store and reminders. An update compares the new status with the stored one to decide on an
 * event, then stores it. A status that counts as done goes on to `finish`, which moves the current
 * day, marks exercises and plans or cancels reminders. Rendering uses the selected state, while an
 * update calls `readStates` anew.
 */
import { useMemo } from 'react'
import { useDispatch } from 'react-redux'
import { healthExerciseActions } from '../exercises/healthExercises'
import type { FullHealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { useCancelReminders } from '../reminders/useCancelReminders'
import { useScheduleRemindersForDay } from '../reminders/useScheduleRemindersForDay'
import { useProgramTracking } from '../tracking/useProgramTracking'
import {
  healthProgramActions,
  programsWithReminders,
  useHealthProgramSelector,
  useReadPrograms,
} from './healthPrograms'
import { DONE_TASK_STATUSES, type HealthProgramTaskStatus } from './HealthProgramState'
import { getTaskStatus } from './taskRules'

/**
 * A status added to the type fails to compile until it has an entry here. Going back to
 * 'not-started' has no event name, so the check on `name` skips tracking.
 */
const changeEvents = {
  pending: 'health_program_task_started',
  skipped: 'health_program_task_skipped',
  done: 'health_program_task_done',
  'not-started': undefined,
} as const satisfies Record<HealthProgramTaskStatus, string | undefined>

/** How far the member is with each task, and the one way to start, finish or skip one. */
export function useTaskStatus(program: FullHealthProgram) {
  const dispatch = useDispatch()
  const readStates = useReadPrograms()
  const { trackProgramEvent } = useProgramTracking(program)
  const { slug: programSlug, tasks } = program
  const { scheduleRemindersForDay } = useScheduleRemindersForDay(program)
  const { cancelReminders } = useCancelReminders(program)
  // Last in the list's order, whatever its day. A program without tasks gives undefined, which no
  // task's id equals.
  const lastTaskId = tasks.at(-1)?.id
  const state = useHealthProgramSelector(({ healthPrograms }) => healthPrograms[programSlug])

  return useMemo(() => {
    function finish({ id: taskId, day, exercises }: HealthProgramTask, skipped: boolean, currentDay: number) {
      trackProgramEvent({ name: 'health_program_day_completed', properties: { taskId, day, skipped } })
      if (taskId === lastTaskId) trackProgramEvent({ name: 'health_program_done' })
      // Who makes up for an earlier day stays where they are.
      const nextDay = Math.max(currentDay, day + 1)
      // On day 5, making up for day 2 gives max(5, 3) = 5, and finishing day 5 gives 6. There is
      // no upper limit: after day 10 of ten, the stored day is 11.
      dispatch(healthProgramActions.updateCurrentDay({ programSlug, day: nextDay }))
      // A skipped task leaves its exercises as they were.
      for (const { exercise } of skipped ? [] : exercises)
        dispatch(healthExerciseActions.updateExercise({ exerciseId: exercise.id, isDone: true }))
      const isPlanned = scheduleRemindersForDay(nextDay)
      // Those of a finished day go, also after the last one, and when only another phone knows the weekdays.
      const hadReminders = programsWithReminders(readStates()).includes(programSlug)
      // Making up for an earlier day leaves `nextDay` equal to `currentDay`, so it cancels
      // nothing.
      if (!isPlanned && hadReminders && nextDay > currentDay) cancelReminders()
    }

    return {
      getTaskStatus: (task: { id: string; day: number }) => getTaskStatus(task, state),

      updateTaskStatus(task: HealthProgramTask, taskStatus: HealthProgramTaskStatus) {
        // Read before the dispatches below, so that the comparison and `currentDay` come from
        // before this change.
        const present = readStates()[programSlug]
        const { id: taskId, title, day } = task
        const name = changeEvents[taskStatus]
        if (name && getTaskStatus(task, present) !== taskStatus)
          trackProgramEvent({ name, properties: { taskId, title, contentType: 'text', day } })
        dispatch(healthProgramActions.updateTaskStatus({ programSlug, taskId, taskStatus }))
        // A program without any state yet counts as being on day 1.
        if (DONE_TASK_STATUSES.includes(taskStatus))
          finish(task, taskStatus === 'skipped', present?.currentDay ?? 1)
      },
    }
  }, [
    dispatch,
    readStates,
    trackProgramEvent,
    scheduleRemindersForDay,
    cancelReminders,
    programSlug,
    lastTaskId,
    state,
  ])
}
