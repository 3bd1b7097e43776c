import type { StyleProp, ViewStyle } from 'react-native'
import { Box } from '../box/Box'
import type { MotionStyle } from '../motion/motionStyle'
import { MotionView } from '../motion/MotionView'
import { lookUp } from '../pictures/lookUp'
import { sizes } from '../tokens/sizes'
import { DECOR_SIZE } from './Decor'

const tints = {
  negative: 'negative100',
  warning: 'warning100',
  positive: 'positive100',
  action: 'action50',
  grey: 'grey100',
} as const

/** Each block shows unless its flag is false. */
export interface ListItemPlaceholderProps {
  title?: boolean
  subtitle?: boolean
  decorProps?: boolean
  backgroundColor?: keyof typeof tints
  style?: StyleProp<ViewStyle>
}

/**
 * Keep these measures in step with the row and usual styles of ListItem. The keyframes name no
 * start or end, so the pulse begins and ends at the row's own opacity.
 */
const row: MotionStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  minHeight: 68,
  paddingVertical: 12,
  paddingRight: 12,
  // Rests for 800 ms, dims in 500 and comes back in 500.
  animationName: { '44%': { opacity: 1 }, '72%': { opacity: 0.75 } },
  animationDuration: 1800,
  animationIterationCount: 'infinite',
}

/**
 * The bar is as high as the letters, and the margins fill up the line: a font of 14 on a line of
 * 20 gives a bar of 14 with 3 above and below.
 */
const line = ({ fontSize, lineHeight }: typeof sizes.mobileText.size14) => ({
  height: fontSize,
  marginVertical: (lineHeight - fontSize) / 2,
})

export function ListItemPlaceholder({
  title = true,
  subtitle = true,
  decorProps = true,
  backgroundColor = 'action',
  style,
}: ListItemPlaceholderProps) {
  const block = { backgroundColor: lookUp(tints, backgroundColor), borderRadius: 8 }
  return (
    <MotionView aria-hidden style={[row, style]}>
      {decorProps && <Box sx={{ ...block, width: DECOR_SIZE, height: DECOR_SIZE }} />}
      <Box sx={{ flex: 1 }}>
        {title && <Box sx={{ ...block, ...line(sizes.mobileText.size14), width: '80%' }} />}
        {subtitle && <Box sx={{ ...block, ...line(sizes.mobileText.size12), width: '60%' }} />}
      </Box>
    </MotionView>
  )
}
