import { useStandaloneBreathingExercise } from '@/api-sdk/content/exercises'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { ExerciseScreen } from '../typed'
import { BreathingExercise } from './BreathingExercise'
import { useExerciseReports } from './useExerciseReports'

export default function BreathingExerciseScreen({ navigation, route }: ExerciseScreen<'BreathingExercise'>) {
  const { breathingExerciseId, showBack, showClose } = route.params
  const exercise = useStandaloneBreathingExercise({ breathingExerciseId })
  const { onEvent, onMaxProgress } = useExerciseReports('breathing', exercise.data, route.params, () =>
    navigation.goBack(),
  )

  // A link may come without an id, and then there is nothing to ask for.
  if (!exercise.data) return <PendingPage queries={breathingExerciseId ? [exercise] : []} mayBeGone />
  return (
    <BreathingExercise
      exercise={exercise.data}
      autoPlay
      {...{ showBack, showClose, onMaxProgress }}
      onBreathingExerciseEvent={onEvent}
    />
  )
}
