import type { StyleProp, ViewStyle } from 'react-native'
import { baseNumber, Box, type Color } from '@/design-system'
import { SvgLinearGradient, type Fill } from './LineBarChart'

interface Props extends Fill {
  /** A ground around the swatch, twice its size. */
  backgroundColor?: Color
  baseSize?: number
  style?: StyleProp<ViewStyle>
}

const square = (side: number) => ({ width: side, height: side, borderRadius: 0.4 * side })

/** The swatch that ties a figure to its part of a chart. */
export function LegendColor({ color, gradient, backgroundColor, baseSize = 3 * baseNumber, style }: Props) {
  return (
    <Box
      aria-hidden
      style={[square(backgroundColor ? 2 * baseSize : baseSize), style]}
      sx={{ alignItems: 'center', justifyContent: 'center', backgroundColor }}
    >
      <Box style={square(baseSize)} sx={{ overflow: 'hidden', backgroundColor: color }}>
        {gradient && <SvgLinearGradient variant={gradient} />}
      </Box>
    </Box>
  )
}
