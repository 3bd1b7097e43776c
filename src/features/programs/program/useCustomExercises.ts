import { useAllHealthProgramExercises } from '@/api-sdk/content/programs'
import { useHealthProgramSelector } from '../state/healthPrograms'

/** The exercises that the server has put into the member's programmes. */
export function useCustomExercises() {
  const states = useHealthProgramSelector(({ healthPrograms }) => healthPrograms)
  const ids = Object.values(states).flatMap(
    (state) => state?.customTasks.flatMap(({ exercisesIds }) => exercisesIds) ?? [],
  )
  return useAllHealthProgramExercises({ ids: [...new Set(ids)] })
}
