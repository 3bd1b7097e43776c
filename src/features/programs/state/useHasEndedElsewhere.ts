import { useState } from 'react'
import { useExerciseStatus } from '../exercises/useExerciseStatus'
import type { FullHealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { hasBegun, useHealthProgramSelector } from './healthPrograms'
import { DONE_TASK_STATUSES } from './HealthProgramState'
import { getTaskStatus } from './taskRules'

/** Whether another phone has ended a day that was still to do when its page opened here. */
export function useHasEndedElsewhere(program: FullHealthProgram, task: HealthProgramTask) {
  const { doneExercises } = useExerciseStatus()
  const state = useHealthProgramSelector(({ healthPrograms }) => healthPrograms[program.slug])
  const isOver = DONE_TASK_STATUSES.includes(getTaskStatus(task, state))
  const [wasToDo] = useState(hasBegun(state) && !isOver)
  // A day that ends here leaves its exercises done.
  return isOver && wasToDo && !task.exercises.every(({ exercise }) => exercise.id in doneExercises)
}
