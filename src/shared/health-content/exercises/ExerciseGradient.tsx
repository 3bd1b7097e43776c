import { StyleSheet, View } from 'react-native'
import type { StandaloneBreathingExerciseRecord } from '@/api-sdk/content/exercises'
import { gradientStyle } from '@/design-system'

export type Gradient = Pick<
  StandaloneBreathingExerciseRecord,
  'backgroundGradientColorTop' | 'backgroundGradientColorBottom'
>

/** Fills its parent with the colours that the editors gave to an exercise, from top to bottom. */
export function ExerciseGradient({ exercise }: { exercise: Gradient }) {
  const { backgroundGradientColorTop: top, backgroundGradientColorBottom: bottom } = exercise
  return (
    <View
      aria-hidden
      style={[
        styles.fill,
        { backgroundColor: bottom.hex },
        gradientStyle(`linear-gradient(${top.hex}, ${bottom.hex})`),
      ]}
    />
  )
}

const styles = StyleSheet.create({ fill: { position: 'absolute', inset: 0, pointerEvents: 'none' } })
