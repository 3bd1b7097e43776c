import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { useSelector } from 'react-redux'
import { orElse, orFalse } from '@/api-sdk/core/shape'
import type { HealthExerciseState } from '../state/HealthProgramState'

/** By the exercise's id. */
export type HealthExercises = Record<string, HealthExerciseState>

export const healthExercisesShape = {
  '*': { isFavorite: orFalse, isDone: orFalse, metaData: orElse({ '*': 'unknown' }, {}) },
} as const

const newExercise = (): HealthExerciseState => ({ isFavorite: false, isDone: false, metaData: {} })

/** What the member did with each exercise on this phone. */
export const { reducer: healthExerciseReducer, actions: healthExerciseActions } = createSlice({
  name: 'healthExercises',
  initialState: {} as HealthExercises,
  reducers: {
    /** Changes only the fields that are given. */
    updateExercise(state, { payload }: PayloadAction<{ exerciseId: string } & Partial<HealthExerciseState>>) {
      const { exerciseId, isFavorite, isDone, metaData } = payload
      const exercise = (state[exerciseId] ??= newExercise())
      if (isFavorite !== undefined) exercise.isFavorite = isFavorite
      if (isDone !== undefined) exercise.isDone = isDone
      if (metaData !== undefined) exercise.metaData = metaData
    },
    /** The member has had their data deleted. */
    forget: () => ({}),
    /** The answers go too: they belong to what was done. */
    resetDoneStatus(state) {
      for (const exercise of Object.values(state)) Object.assign(exercise, { isDone: false, metaData: {} })
    },
  },
})

export const useHealthExerciseSelector = <Selected>(
  selector: (state: { healthExercises: HealthExercises }) => Selected,
) => useSelector(selector)
