import { Platform, StyleSheet, View } from 'react-native'
import type { StandaloneBreathingExerciseRecord } from '@/api-sdk/content/exercises'

export type Gradient = Pick<
  StandaloneBreathingExerciseRecord,
  'backgroundGradientColorTop' | 'backgroundGradientColorBottom'
>

const imageProperty = Platform.OS === 'web' ? 'backgroundImage' : 'experimental_backgroundImage'

/** Fills its parent with the colours that the editors gave to an exercise, from top to bottom. */
export function ExerciseGradient({ exercise }: { exercise: Gradient }) {
  const { backgroundGradientColorTop: top, backgroundGradientColorBottom: bottom } = exercise
  return (
    <View
      aria-hidden
      style={[
        styles.fill,
        { backgroundColor: bottom.hex, [imageProperty]: `linear-gradient(${top.hex}, ${bottom.hex})` },
      ]}
    />
  )
}

const styles = StyleSheet.create({ fill: { position: 'absolute', inset: 0, pointerEvents: 'none' } })
