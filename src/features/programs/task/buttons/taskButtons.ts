import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import { canMarkTaskAsDone, getMainExercise, isLiveExercise, isSessionTask } from '../../program/descriptions'
import type { HealthProgramTask } from '../../program/HealthProgram'
import { DONE_TASK_STATUSES, type HealthProgramTaskStatus } from '../../state/HealthProgramState'

type Task = Pick<HealthProgramTask, 'exercises' | 'completion'>

export interface TaskButton {
  name: 'continue' | 'start' | 'restart' | 'complete' | 'skip'
  /** The editors' own words, if they have written any. */
  words: string | null
  isMain: boolean
  hasPlayIcon: boolean
  /** Opens the exercise, begins a day that is read on its own page, ends the day, or asks before it is skipped. */
  leadsTo: 'exercise' | 'reading' | 'done' | 'skipping'
}

interface Situation {
  task: Task
  status: HealthProgramTaskStatus
  currentExercise: Pick<ExerciseRecord, '__typename'>
  /** Whether that exercise has a page of its own. */
  hasPage: boolean
  /** At least one of the day's exercises is done. */
  isStarted: boolean
}

/** The player plays the main exercise, and ends the day with these. All else is left to the member's word. */
const ENDS_THE_DAY: ExerciseRecord['__typename'][] = [
  'StandaloneBreathingExerciseRecord',
  'StandaloneMeditationExerciseRecord',
]

/** What the member can do with a day, from top to bottom. */
export function buttonsOf({ task, status, currentExercise, hasPage, isStarted }: Situation): TaskButton[] {
  const { startCta, continueCta, restartCta, doneCta, skipCta } = task.completion[0]
  const isPending = status === 'pending'
  const isOver = DONE_TASK_STATUSES.includes(status)
  const isAlone = task.exercises.length === 1
  const endsByItself = ENDS_THE_DAY.includes(getMainExercise(task).__typename)

  const canContinue = isPending && hasPage && isStarted
  const canStart = status === 'not-started' || (isPending && hasPage && !isStarted)
  const canRestart = isOver && (isSessionTask(task) || (isAlone && hasPage))
  const canComplete = isPending && (canMarkTaskAsDone(task) || !endsByItself)

  const hasPlayIcon = hasPage && Boolean(isLiveExercise(currentExercise))
  const begin = { isMain: true, leadsTo: hasPage ? 'exercise' : 'reading' } as const
  const quiet = { isMain: false, hasPlayIcon: false } as const
  const buttons: (TaskButton | false)[] = [
    canContinue && { name: 'continue', words: continueCta, hasPlayIcon, ...begin },
    canStart && { name: 'start', words: startCta, hasPlayIcon, ...begin },
    canRestart && { name: 'restart', words: restartCta, ...begin, hasPlayIcon: true },
    canComplete && {
      name: 'complete',
      words: doneCta,
      ...quiet,
      isMain: !canContinue && !canStart,
      leadsTo: 'done',
    },
    !isOver && Boolean(skipCta) && { name: 'skip', words: skipCta, ...quiet, leadsTo: 'skipping' },
  ]
  return buttons.filter((button) => button !== false)
}

/**
 * What the start button refers to. One that is read on the day's own page is only done with the whole day,
 * so it doesn't stand before those that have a page. What plays may have been done on an earlier day already.
 */
export function findCurrentExercise(
  task: Pick<Task, 'exercises'>,
  isDone: (exercise: ExerciseRecord) => boolean,
  hasPage: (exercise: ExerciseRecord) => boolean,
) {
  const left = task.exercises.flatMap(({ exercise }) => (isDone(exercise) ? [] : exercise))
  const main = getMainExercise(task)
  return left.find(hasPage) ?? (isLiveExercise(main) ? main : (left[0] ?? main))
}
