import { Children, cloneElement, isValidElement, type Ref } from 'react'
import type { View, ViewProps } from 'react-native'
import { Box } from '../box/Box'
import { mergeSx } from '../box/sx'
import type { Color } from '../tokens/resolveColor'
import { baseNumber, sizes, type RadiusSize } from '../tokens/sizes'
import { alignmentStyle, extentStyle, frameShadow, paddingStyle } from './frameLayout'
import type { Alignment, Direction, Distribution, Extent, FrameShadow, Padding } from './frameLayout'

export interface FrameProps extends ViewProps {
  direction?: Direction
  /** Tells "fill" what to do. A Frame sets it on the Frames that are its direct children. */
  parentDirection?: Direction
  alignment?: Alignment
  distribution?: Distribution
  width?: Extent
  height?: Extent
  padding?: Padding
  paddingInBaseNumber?: Padding
  /** In units of `baseNumber`. */
  gap?: number
  gapInBaseNumber?: number
  backgroundColor?: Color
  borderRadius?: RadiusSize
  borderType?: 'none' | 'solid' | 'dashed' | 'dotted'
  borderWidth?: number
  borderColor?: Color
  shadow?: FrameShadow
  shadowInverted?: boolean
  ref?: Ref<View>
}

/** The older generation's layout box, described in a designer's terms. */
export function Frame({
  direction = 'column',
  parentDirection = 'column',
  alignment,
  distribution = 'packed',
  width,
  height,
  paddingInBaseNumber,
  padding = paddingInBaseNumber,
  gapInBaseNumber = 0,
  gap = gapInBaseNumber,
  backgroundColor,
  borderRadius,
  borderType = 'none',
  borderWidth = 1,
  borderColor = 'grey500',
  shadow = 'none',
  shadowInverted,
  children,
  ...rest
}: FrameProps) {
  const sx = mergeSx(
    { flexDirection: direction, gap: gap * baseNumber, backgroundColor },
    alignmentStyle(direction, alignment, distribution),
    extentStyle('width', width, parentDirection),
    extentStyle('height', height, parentDirection),
    paddingStyle(padding),
    borderRadius && sizes.borderRadius[borderRadius],
    borderType !== 'none' && { borderStyle: borderType, borderWidth, borderColor },
    frameShadow(shadow, shadowInverted),
  )
  return (
    <Box {...rest} sx={sx}>
      {Children.map(children, (child) =>
        isValidElement<FrameProps>(child) && child.type === Frame
          ? cloneElement(child, { parentDirection: direction })
          : child,
      )}
    </Box>
  )
}
