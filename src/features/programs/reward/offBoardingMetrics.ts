/*
 * Computes the figures that sum up a programme: days, exercises and minutes. The counts come from
 * the tasks alone, while the days also need the activity dates in the task states.
 */
import { secondsInMinute } from 'date-fns/constants'
import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { getExerciseDurationInSeconds } from '../program/descriptions'
import type { FullHealthProgram } from '../program/HealthProgram'
import type { HealthProgramState } from '../state/HealthProgramState'

type TaskStates = HealthProgramState['taskStates']

export interface OffBoardingMetrics {
  totalDays: number
  totalExercises: number
  totalMinutes: number
}

/** From the first day's beginning to the last day's end, both counted. */
function daysBetween(tasks: FullHealthProgram['tasks'], taskStates: TaskStates) {
  // An empty programme finds no state here, so its length, 0, is returned.
  const begin = taskStates[tasks[0]?.id ?? '']?.firstTaskActivityDate
  const end = taskStates[tasks.at(-1)?.id ?? '']?.lastTaskActivityDate
  // Without both dates, each task counts as one day.
  if (!begin || !end) return tasks.length
  return getNumberOfDaysBetweenDates(begin, end) + 1
}

/** What a whole programme comes to. Every minute that was begun counts. */
export function computeOffBoardingMetrics(
  { tasks }: Pick<FullHealthProgram, 'tasks'>,
  taskStates: TaskStates,
): OffBoardingMetrics {
  // Rounded up per exercise, before the sum: 90 and 30 seconds give 2 + 1 = 3 minutes, not 2.
  const minutes = tasks.flatMap((task) =>
    task.exercises.map(({ exercise }) => Math.ceil(getExerciseDurationInSeconds(exercise) / secondsInMinute)),
  )
  return {
    totalDays: daysBetween(tasks, taskStates),
    totalExercises: minutes.length,
    totalMinutes: minutes.reduce((sum, one) => sum + one, 0),
  }
}
