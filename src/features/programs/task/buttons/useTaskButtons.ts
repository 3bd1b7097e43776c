import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import { useExerciseStatus } from '../../exercises/useExerciseStatus'
import { useTaskStatus } from '../../state/useTaskStatus'
import { useT } from '../../typed'
import type { ProgramTask } from '../TaskPage'
import { buttonsOf, type TaskButton } from './taskButtons'

export interface TaskActions extends ProgramTask {
  /** What the buttons to start, to go on and to start again refer to. */
  currentExercise: ExerciseRecord
  /** Opens it, if it has a page of its own. */
  navigateToExercise?(): void
  /** The member begins a day that is read on its own page. */
  onStartReading(): void
  onComplete(): void
  /** Asks whether to skip the day. */
  onSkip(): void
}

export function useTaskButtons(actions: TaskActions) {
  const { program, task, currentExercise, navigateToExercise, onStartReading, onComplete, onSkip } = actions
  const t = useT()
  const { doneExercises } = useExerciseStatus()
  const buttons = buttonsOf({
    task,
    status: useTaskStatus(program).getTaskStatus(task),
    currentExercise,
    hasPage: navigateToExercise !== undefined,
    isStarted: task.exercises.some(({ exercise }) => exercise.id in doneExercises),
  })

  function press({ leadsTo }: TaskButton) {
    if (leadsTo === 'exercise') navigateToExercise?.()
    else if (leadsTo === 'reading') onStartReading()
    else if (leadsTo === 'skipping') onSkip()
    else onComplete()
  }
  const labelOf = ({ name, words }: TaskButton) =>
    words || (name === 'skip' ? '' : t(`healthProgram:task.${name}Exercise`))

  return buttons.map((button) => ({ ...button, label: labelOf(button), onPress: () => press(button) }))
}
