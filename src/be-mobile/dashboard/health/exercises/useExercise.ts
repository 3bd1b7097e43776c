import {
  useAllStandaloneExerciseCategories,
  type StandaloneBreathingExerciseRecord,
  type StandaloneExerciseCategory,
  type StandaloneMeditationExerciseRecord,
} from '@/api-sdk/content/exercises'
import { listedSoFar } from '@/api-sdk/core'
import type { ChosenExercise } from './feature'

export type Exercise = StandaloneBreathingExerciseRecord | StandaloneMeditationExerciseRecord

/** The categories also hold articles, for which Belgium has no screen. */
export const exercisesIn = ({ exercises }: StandaloneExerciseCategory): Exercise[] =>
  exercises.filter((one): one is Exercise => one.__typename !== 'PreventionArticleRecord')

export const typeOf = ({ __typename }: Exercise) =>
  __typename === 'StandaloneBreathingExerciseRecord' ? 'breathing' : 'meditation'

/** An exercise of the library, and what analytics learns of it. */
export function useExercise({ exerciseId, categoryId }: ChosenExercise) {
  const categories = useAllStandaloneExerciseCategories({})
  const found = listedSoFar(categories.data).flatMap((category) =>
    exercisesIn(category)
      .filter(({ id }) => id === exerciseId)
      .map((exercise) => ({ exercise, category })),
  )
  // A link names no category.
  const { exercise, category } = found.find((one) => one.category.id === categoryId) ?? found[0] ?? {}
  const tracked = exercise && {
    category: category?.title,
    exercise: exercise.title,
    exerciseType: typeOf(exercise),
  }
  return { categories, exercise, tracked }
}
