import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import { useAllHealthProgramExercises } from '@/api-sdk/content/programs'
import { useHealthProgramSelector } from '../state/healthPrograms'

const none: ExerciseRecord[] = []

/** The exercises that the server has put into the member's programmes. Absent until they are known. */
export function useCustomExercises() {
  const states = useHealthProgramSelector(({ healthPrograms }) => healthPrograms)
  const ids = Object.values(states).flatMap(
    (state) => state?.customTasks.flatMap(({ exercisesIds }) => exercisesIds) ?? [],
  )
  const query = useAllHealthProgramExercises({ ids: [...new Set(ids)] })
  return { query, exercises: query.isEnabled ? query.data : none }
}
