import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useT } from '../texts/useT'
import { withAlpha } from '../tokens/colorMath'
import { colors } from '../tokens/colors'
import { baseNumber } from '../tokens/sizes'

export interface StoryBarsProps {
  index: number
  total: number
  progress: Animated.Value
  look?: { progressBar?: StyleProp<ViewStyle>; progress?: StyleProp<ViewStyle> }
}

export function StoryBars({ index, total, progress, look }: StoryBarsProps) {
  const t = useT()
  return (
    <View
      accessible
      role="img"
      aria-label={t('ondrel:StorySlideshow.position', { position: index + 1, total })}
      style={styles.row}
    >
      {Array.from({ length: total }, (_, at) => {
        const scaleX = progress.interpolate({
          inputRange: [at, at + 1],
          outputRange: [0, 1],
          extrapolate: 'clamp',
        })
        return (
          <View key={at} style={[styles.bar, look?.progressBar]}>
            <Animated.View style={[styles.fill, look?.progress, { transform: [{ scaleX }] }]} />
          </View>
        )
      })}
    </View>
  )
}

const shape = { height: 3, borderRadius: 1.5 }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 4 * baseNumber - 2, pointerEvents: 'none' },
  bar: {
    ...shape,
    flex: 1,
    marginHorizontal: 2,
    overflow: 'hidden',
    backgroundColor: withAlpha(colors.white, 0.4),
  },
  fill: { ...shape, backgroundColor: colors.white, transformOrigin: 'left' },
})
