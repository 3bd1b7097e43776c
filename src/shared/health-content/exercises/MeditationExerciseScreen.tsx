/*
 * Opens a meditation from the id in the route, shows a pending page until its content is there,
 * and then plays it at once. `useExerciseReports` turns the player's events into tracking and goes
 * back a second after the end.
 */
import { useStandaloneMeditationExercise } from '@/api-sdk/content/exercises'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { ExerciseScreen } from '../typed'
import { MeditationExercise } from './MeditationExercise'
import { useExerciseReports } from './useExerciseReports'

export default function MeditationExerciseScreen({
  navigation,
  route,
}: ExerciseScreen<'MeditationExercise'>) {
  const { meditationExerciseId, showBack, showClose } = route.params
  const exercise = useStandaloneMeditationExercise({ meditationExerciseId })
  // Called before the early return, as hooks must be, and so at first without an exercise: the
  // view is tracked only once there is an id.
  const { onEvent, onMaxProgress } = useExerciseReports('meditation', exercise.data, route.params, () =>
    navigation.goBack(),
  )

  // A link may come without an id, and then there is nothing to ask for.
  if (!exercise.data) return <PendingPage queries={meditationExerciseId ? [exercise] : []} mayBeGone />
  return (
    <MeditationExercise
      exercise={exercise.data}
      autoPlay
      {...{ showBack, showClose, onMaxProgress }}
      onMeditationExerciseEvent={onEvent}
    />
  )
}
