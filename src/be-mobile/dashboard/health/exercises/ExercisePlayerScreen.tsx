import { showToast } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { BreathingExercise } from '@/shared/health-content/exercises/BreathingExercise'
import { MeditationExercise } from '@/shared/health-content/exercises/MeditationExercise'
import { useT, type BeScreen } from '../../../typed'
import { useExercise } from './useExercise'

export default function ExercisePlayerScreen({
  navigation,
  route,
}: BeScreen<'MeditationAndBreathingExercisePlayerScreen'>) {
  const t = useT()
  const { categories, exercise, tracked } = useExercise(route.params)
  const { trackEvent } = useTracking()
  if (!exercise) return <PendingPage queries={[categories]} mayBeGone />

  const track = (what: 'started' | 'done' | 'skipped') =>
    trackEvent({ name: `meditation_breathing_exercise_${what}`, properties: tracked })

  function skipExercise() {
    track('skipped')
    navigation.goBack()
  }

  function handleExerciseEvent(name: string) {
    if (name === 'started') track('started')
    if (name !== 'completed') return
    track('done')
    // The exercise is still drawing its end.
    setTimeout(() => {
      // It may have ended below another screen, which must stay.
      if (!navigation.isFocused()) return
      showToast({ variant: 'positive', message: t('app:meditationAndBreathingExercises.toastMessage') })
      navigation.goBack()
    })
  }

  return exercise.__typename === 'StandaloneBreathingExerciseRecord' ? (
    <BreathingExercise
      exercise={exercise}
      onSkip={skipExercise}
      onBreathingExerciseEvent={handleExerciseEvent}
    />
  ) : (
    <MeditationExercise
      exercise={exercise}
      onSkip={skipExercise}
      onMeditationExerciseEvent={handleExerciseEvent}
    />
  )
}
