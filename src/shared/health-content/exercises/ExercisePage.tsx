import { StatusBar } from 'expo-status-bar'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { isSmallScreen, Screen, Text, type Color } from '@/design-system'
import { ExerciseGradient, type Gradient } from './ExerciseGradient'
import type { RiveAnimationSource } from './RiveAnimation'

/** What both players take. */
export interface PlayerProps {
  /** A programme's own animation. */
  animation?: RiveAnimationSource
  autoPlay?: boolean
  showBack?: boolean
  showClose?: boolean
  /** The member leaves by the page's own control, which goes back unless this is given. */
  onSkip?(): void
  /** Called once, when the exercise is left in whatever way, with the largest part done: 0 to 1. */
  onMaxProgress?(part: number): void
}

interface Props extends Pick<PlayerProps, 'showBack' | 'showClose' | 'onSkip'> {
  exercise: Gradient
  children: ReactNode
}

/** A quiet page in the exercise's own colours. Whatever fills it, there is a way out. */
export function ExercisePage({ exercise, showBack, showClose, onSkip, children }: Props) {
  return (
    <Screen.Container>
      <StatusBar style="light" />
      <ExerciseGradient exercise={exercise} />
      <View style={styles.bar}>
        <Screen.Nav
          leftItem={
            <Screen.BackButton visual={showClose && !showBack ? 'Close' : 'ArrowLeftAlt'} onPress={onSkip} />
          }
        />
      </View>
      {children}
    </Screen.Container>
  )
}

/** Below the bar. It scrolls where the letters are large. */
export const ExerciseContent = ({ children }: { children: ReactNode }) => (
  <Screen.ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
    {children}
  </Screen.ScrollView>
)

export const ExerciseTitle = ({ color = 'white', children }: { color?: Color; children: string }) => (
  <Text
    role="heading"
    aria-level={1}
    size={isSmallScreen ? 'size18' : 'size24'}
    weight="medium"
    color={color}
    textAlign="center"
    sx={{ paddingTop: '$px40', paddingHorizontal: '$px16' }}
  >
    {children}
  </Text>
)

const styles = StyleSheet.create({
  // An animation fills the whole page.
  bar: { zIndex: 1 },
  content: { flexGrow: 1 },
})
