/*
 * Runs the reducer over several updates and then a reset, starting from an empty state.
 */
import { healthExerciseActions, healthExerciseReducer } from './healthExercises'

const { updateExercise, resetDoneStatus } = healthExerciseActions

test('an update changes only what it names, and a reset takes the answers with the done marks', () => {
  const exercises = [
    updateExercise({ exerciseId: 'v-1', isFavorite: true }),
    updateExercise({ exerciseId: 'w-1', isDone: true, metaData: { answer: 'Sleep' } }),
    updateExercise({ exerciseId: 'w-1', isFavorite: true }),
  ].reduce(healthExerciseReducer, {})
  // The fields v-1 never named come from the defaults of a new entry, and the second update of w-1
  // keeps its answer.
  expect(exercises).toEqual({
    'v-1': { isFavorite: true, isDone: false, metaData: {} },
    'w-1': { isFavorite: true, isDone: true, metaData: { answer: 'Sleep' } },
  })
  // Favourites outlive the reset.
  expect(healthExerciseReducer(exercises, resetDoneStatus())).toEqual({
    'v-1': { isFavorite: true, isDone: false, metaData: {} },
    'w-1': { isFavorite: true, isDone: false, metaData: {} },
  })
})
