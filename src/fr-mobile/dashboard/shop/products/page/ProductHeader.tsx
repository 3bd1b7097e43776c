import { Animated, StyleSheet } from 'react-native'
import { BaseText, Box, colors, Screen, shadows, useScreenContext } from '@/design-system'
import { useShopCarts } from '../../../../shopping/useShopCarts'
import { CartIcon } from '../../tab/CartIcon'

interface Props {
  title: string
  pictureHeight: number
}

const BAR_HEIGHT = 64

/** Lies over the pictures. Its ground and the product's name fade in as they scroll away. */
export function ProductHeader({ title, pictureHeight }: Props) {
  const { hasCart } = useShopCarts()
  const headerOpacity = useScreenContext().scrollOffset.interpolate({
    inputRange: [0, pictureHeight - BAR_HEIGHT],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  })
  return (
    <Box
      sx={{ position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0 }}
      style={{ pointerEvents: 'box-none' }}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, { opacity: headerOpacity }]} />
      <Screen.Nav
        renderTitle={() => (
          // The page's heading says it too.
          <Animated.View aria-hidden style={{ opacity: headerOpacity }}>
            <BaseText weight="medium" numberOfLines={1} maxFontSizeMultiplier={1.5}>
              {title}
            </BaseText>
          </Animated.View>
        )}
        leftItem={<Screen.BackButton />}
        rightItem={
          hasCart && (
            // Any picture may lie below it.
            <Box sx={{ padding: '$px8', borderRadius: '$px16', backgroundColor: 'white' }}>
              <CartIcon />
            </Box>
          )
        }
      />
    </Box>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.white, pointerEvents: 'none', ...shadows.sm },
})
