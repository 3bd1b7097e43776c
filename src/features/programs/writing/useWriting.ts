import { useEffect, useEffectEvent } from 'react'
import { useExerciseStatus } from '../exercises/useExerciseStatus'
import type { HealthExerciseState } from '../state/HealthProgramState'
import { useTaskStatus } from '../state/useTaskStatus'
import type { TaskExercise } from '../task/ExercisePage'
import { useProgramTracking } from '../tracking/useProgramTracking'

const startEvents = {
  HealthProgramWrittenExerciseRecord: 'health_program_written_exercise_started',
  StandaloneAiExerciseRecord: 'health_program_ai_exercise_started',
} as const

/** An exercise from its start to its end. Until then nothing of it is stored. */
export function useWriting({ program, task, exercise }: TaskExercise<keyof typeof startEvents>) {
  const { trackProgramEvent } = useProgramTracking(program)
  const { markExerciseAsDone } = useExerciseStatus()
  const { getTaskStatus, updateTaskStatus } = useTaskStatus(program)

  const trackStart = useEffectEvent(() => {
    const { title, __typename } = exercise
    const properties = { title, taskId: task.id, day: task.day }
    trackProgramEvent({ name: startEvents[__typename], properties })
  })
  useEffect(() => trackStart(), [])

  return {
    /** Keeps what was written on this phone, in place of what an earlier time has left. */
    finish(written: HealthExerciseState['metaData']) {
      markExerciseAsDone(exercise.id, written)
      // Who does an earlier day again has finished it already.
      if (getTaskStatus(task) !== 'done') updateTaskStatus(task, 'done')
    },
  }
}
