import { Box, Card, Icon, MotionView, PressArea, Text, type MotionStyle, type Sx } from '@/design-system'
import { ExerciseGradient } from '@/shared/health-content/exercises/ExerciseGradient'
import { MeditationRings } from '@/shared/health-content/exercises/MeditationRings'
import { useT } from '../../../typed'
import { typeOf, type Exercise } from './useExercise'

const centred: Sx = { alignItems: 'center', justifyContent: 'center' }
const disc = { position: 'absolute', borderRadius: 1000, aspectRatio: 1, backgroundColor: 'white' } as const

const pulse: MotionStyle = {
  width: '40%',
  opacity: 0.2,
  animationName: { from: { width: '40%', opacity: 0.2 }, to: { width: '60%', opacity: 0.5 } },
  animationDuration: 5000,
  animationTimingFunction: 'ease-in-out',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
}

/** A square in the exercise's own colours, with a quiet hint of what it will look like. */
export function StartCard({ exercise, onPress }: { exercise: Exercise; onPress(): void }) {
  const t = useT()
  return (
    <Card paddingHorizontal={0} paddingVertical={0}>
      <PressArea onPress={onPress} sx={{ ...centred, aspectRatio: 1 }}>
        <ExerciseGradient exercise={exercise} />
        {typeOf(exercise) === 'breathing' ? (
          <>
            <Box sx={{ ...disc, width: '70%', opacity: 0.12 }} />
            <MotionView style={[disc, pulse]} />
          </>
        ) : (
          <Box sx={{ position: 'absolute', width: '80%', height: '80%', opacity: 0.8 }}>
            <MeditationRings color="white" animating />
          </Box>
        )}
        {/* A browser would draw a bare icon below what is placed freely. */}
        <Box sx={centred}>
          <Icon visual="Play" size={64} color="white" />
          <Text size="size16" color="white">
            {t('app:meditationAndBreathingExercises.start')}
          </Text>
        </Box>
      </PressArea>
    </Card>
  )
}
