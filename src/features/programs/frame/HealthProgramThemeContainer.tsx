import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { HealthProgramThemeAnimation } from '@/api-sdk/content/programs'
import { useLatest } from '@/foundation/hooks'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { DatoImage } from '@/shared/health-content/DatoImage'
import type { AnimationEvent } from '@/shared/health-content/exercises/DrawnAnimation'
import { RiveAnimation, type RiveAnimationHandle } from '@/shared/health-content/exercises/RiveAnimation'
import type { HealthProgram } from '../program/HealthProgram'
import { getSupportedInputsFromTheme } from './theme'
import { ThemeContext, type ThemeAnimations } from './ThemeContext'

interface Props {
  /** Nothing while it loads. The pages stay mounted when it comes. */
  program: Pick<HealthProgram, 'slug' | 'theme'> | undefined
  children: ReactNode
}

/** Draws a programme's picture and animations behind and before all of its pages. */
export function HealthProgramThemeContainer({ program, children }: Props) {
  const { trackEvent } = useTracking()
  const theme = program?.theme
  const supportedInputs = getSupportedInputsFromTheme(theme)
  const latestInputs = useLatest(supportedInputs)
  const [players] = useState(() => new Map<string, RiveAnimationHandle>())
  const [listeners] = useState(() => new Set<(event: AnimationEvent) => void>())

  // It never changes, so the pages aren't drawn anew with each event.
  const [animations] = useState<ThemeAnimations>(() => ({
    fireThemeState(input) {
      players.forEach((player) => player.fireState(input))
      return players.size > 0 && (latestInputs.current?.includes(input) ?? true)
    },
    setThemeInputValue: (input, value) => players.forEach((player) => player.setInputValue(input, value)),
    registerThemeListener(listener) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }))

  function drawLayer(animation: HealthProgramThemeAnimation) {
    const { id, isForegroundLayer } = animation
    const track = (event: string) =>
      trackEvent({
        name: 'health_program_theme_event_fired',
        properties: {
          event,
          programSlug: program?.slug,
          animationId: id,
          isForegroundAnimation: isForegroundLayer,
        },
      })
    return (
      <View key={id} aria-hidden style={styles.layer}>
        <RiveAnimation
          ref={(player) => {
            if (player) players.set(id, player)
            return () => void players.delete(id)
          }}
          style={StyleSheet.absoluteFill}
          source={{ ...animation, url: animation.animation.url, supportedInputs }}
          onReady={() => track('ready')}
          onEvent={(event) => {
            track(event.name)
            listeners.forEach((listener) => listener(event))
          }}
        />
      </View>
    )
  }

  const layers = theme?.animations ?? []
  return (
    <ThemeContext value={animations}>
      <View style={styles.whole}>
        {theme?.backgroundImage && (
          <DatoImage
            image={theme.backgroundImage}
            contentFit="fill"
            preserveAspectRatio={false}
            style={StyleSheet.absoluteFill}
          />
        )}
        {layers.filter(({ isForegroundLayer }) => !isForegroundLayer).map(drawLayer)}
        <View style={styles.whole}>{children}</View>
        {layers.filter(({ isForegroundLayer }) => isForegroundLayer).map(drawLayer)}
      </View>
    </ThemeContext>
  )
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
