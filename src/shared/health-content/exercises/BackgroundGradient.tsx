import { useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { gradientsAsSVGOffsets, type GradientName, type ScreenGradientName } from '@/design-system'
import { Defs, LinearGradient, Rect, Stop, Svg } from '@/platform/Svg'

/** Fills its parent with a gradient of the design system, from top to bottom. */
export function BackgroundGradient({ gradient }: { gradient: GradientName | ScreenGradientName }) {
  const id = `background${useId().replace(/\W/g, '')}`
  const stops = gradientsAsSVGOffsets[gradient]
  const offsets = stops.map(({ offset }) => offset)
  const [first, last] = [Math.min(...offsets), Math.max(...offsets)]
  return (
    <View aria-hidden style={styles.ground}>
      <Svg viewBox="0 0 500 500" preserveAspectRatio="none" style={styles.canvas}>
        <Defs>
          <LinearGradient id={id} x1="0" x2="0" y1={`${first * 100}%`} y2={`${last * 100}%`}>
            {stops.map(({ offset, color }) => (
              <Stop key={offset} offset={(offset - first) / (last - first)} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width="500" height="500" fill={`url(#${id})`} />
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  canvas: { width: '150%', height: '150%' },
})
