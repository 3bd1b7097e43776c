import { useId } from 'react'
import { StyleSheet } from 'react-native'
import { Defs, LinearGradient, Rect, Stop, Svg } from '@/platform/Svg'
import {
  Box,
  getTokenValue,
  gradientsAsSVGOffsets,
  type Color,
  type GradientName,
  type Space,
} from '@/design-system'

export interface Fill {
  color?: Color
  gradient?: GradientName
}

interface Props {
  height?: Space
  /** In percents of the width. What they leave stays empty. */
  parts: readonly (Fill & { percentage: number })[]
}

/** Screen readers skip it: the legend beside it says the same in words. */
export function LineBarChart({ height = '$px20', parts }: Props) {
  const borderRadius = Number(getTokenValue(height)) / 2
  return (
    <Box
      aria-hidden
      sx={{ flexDirection: 'row', gap: 3, width: '100%', height, borderRadius, overflow: 'hidden' }}
    >
      {parts.map(
        ({ percentage, color, gradient }, index) =>
          percentage > 0 && (
            <Box
              key={index}
              style={{ flexBasis: `${percentage}%` }}
              sx={{ flexShrink: 1, borderRadius: '$px2', overflow: 'hidden', backgroundColor: color }}
            >
              {gradient && <SvgLinearGradient variant={gradient} />}
            </Box>
          ),
      )}
    </Box>
  )
}

/** Fills its parent, from top to bottom. */
export function SvgLinearGradient({ variant }: { variant: GradientName }) {
  const id = `gradient${useId().replace(/\W/g, '')}`
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          {gradientsAsSVGOffsets[variant].map(({ offset, color }) => (
            <Stop key={offset} offset={offset} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  )
}
