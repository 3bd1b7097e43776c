/*
 * Offers two filtered views of the stored exercises, favourites and done ones, along with the
 * functions that change them. Both functions dispatch the same update action, and the changed
 * store then yields new views.
 */
import { useMemo } from 'react'
import { useDispatch } from 'react-redux'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { HealthExerciseState } from '../state/HealthProgramState'
import { healthExerciseActions, useHealthExerciseSelector, type HealthExercises } from './healthExercises'

/**
 * Entries stay whole under their ids, so a caller can test membership with `in`. Given a favourite
 * 'a' and a plain 'b', only 'a' remains.
 */
const only = (exercises: HealthExercises, field: 'isFavorite' | 'isDone'): Partial<HealthExercises> =>
  Object.fromEntries(Object.entries(exercises).filter(([, exercise]) => exercise[field]))

/** What the member has liked and finished, and the ways to change it. */
export function useExerciseStatus() {
  const dispatch = useDispatch()
  const { trackEvent } = useTracking()
  const exercises = useHealthExerciseSelector(({ healthExercises }) => healthExercises)

  // Keeps the views and functions identical between renders until the stored exercises change.
  return useMemo(() => {
    const doneExercises = only(exercises, 'isDone')
    return {
      favoriteExercises: only(exercises, 'isFavorite'),
      doneExercises,
      updateFavoriteExercise(exerciseId: string, isFavorite: boolean, properties?: Record<string, unknown>) {
        trackEvent({
          name: 'health_exercise_favorited',
          properties: { exerciseId, isFavorite, ...properties },
        })
        dispatch(healthExerciseActions.updateExercise({ exerciseId, isFavorite }))
      },
      markExerciseAsDone(exerciseId: string, metaData?: HealthExerciseState['metaData']) {
        // When metaData is left out, the reducer skips it and earlier answers remain.
        dispatch(healthExerciseActions.updateExercise({ exerciseId, isDone: true, metaData }))
      },
      /** Nothing until the exercise is done. */
      getExerciseMetaData: (exerciseId: string) => doneExercises[exerciseId]?.metaData,
    }
  }, [dispatch, trackEvent, exercises])
}
