import { Animated, StyleSheet } from 'react-native'
import { BaseText, Box, colors, Screen, shadows, useScreenContext, type NavProps } from '@/design-system'

interface Props extends Pick<NavProps, 'leftItem' | 'rightItem'> {
  title: string
  /** How far the page has scrolled when the title begins to show, and when it does. */
  fadesIn: [from: number, to: number]
}

export const BAR_HEIGHT = 64

/** Lies over a product's pictures. Its ground and the product's name fade in as they scroll away. */
export function PinnedHeader({ title, fadesIn, ...items }: Props) {
  const opacity = useScreenContext().scrollOffset.interpolate({
    inputRange: fadesIn,
    outputRange: [0, 1],
    extrapolate: 'clamp',
  })
  return (
    <Box
      sx={{ position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0 }}
      style={{ pointerEvents: 'box-none' }}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, { opacity }]} />
      <Screen.Nav
        renderTitle={() => (
          // The page's heading says it too.
          <Animated.View aria-hidden style={{ opacity }}>
            <BaseText weight="medium" numberOfLines={1} maxFontSizeMultiplier={1.5}>
              {title}
            </BaseText>
          </Animated.View>
        )}
        {...items}
      />
    </Box>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.white, pointerEvents: 'none', ...shadows.sm },
})
