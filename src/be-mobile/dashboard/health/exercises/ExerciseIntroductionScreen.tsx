import { Box, PressArea } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { StructuredText } from '@/shared/health-content/StructuredText'
import type { BeScreen } from '../../../typed'
import { StartCard } from './StartCard'
import { useExercise } from './useExercise'

export default function ExerciseIntroductionScreen({
  navigation,
  route: { params },
}: BeScreen<'MeditationAndBreathingExerciseIntroductionScreen'>) {
  const { categories, exercise, tracked } = useExercise(params)
  const { trackEvent } = useTracking()
  if (!exercise) return <PendingPage queries={[categories]} mayBeGone />

  function start() {
    trackEvent({ name: 'meditation_breathing_exercise_cta_start_clicked', properties: tracked })
    navigation.navigate('MeditationAndBreathingExercisePlayerScreen', params)
  }
  return (
    <ScreenContainer title={exercise.title}>
      {/* The card holds the button. A press beside it, also on the words, does the same. */}
      <PressArea role={null} tabIndex={-1} onPress={start} sx={{ pressStyle: { opacity: 0.8 } }}>
        <StartCard exercise={exercise} onPress={start} />
        {exercise.content && (
          <Box sx={{ marginTop: '$px32' }}>
            <StructuredText data={exercise.content} />
          </Box>
        )}
      </PressArea>
    </ScreenContainer>
  )
}
