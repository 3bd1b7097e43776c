/*
 * Turns a designer's layout props into the style of a single Box. Plain style is merged into sx,
 * while rules that depend on the window's width and the overflow of each axis go through withCss,
 * together with css and className. Each Frame also hands its own direction to the Frames directly
 * inside it, because what "fill" means for them depends on it.
 */
import { Children, cloneElement, isValidElement } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { Box } from '../../box/Box'
import { mergeSx, type Sx } from '../../box/sx'
import type { FrameProps as AppFrameProps } from '../../frame/Frame'
import { alignmentStyle, extentStyle, paddingStyle, type Extent, type Padding } from '../../frame/frameLayout'
import { baseNumber, sizes } from '../../tokens/sizes'
import { responsiveHideDown, responsiveHideUp, type Breakpoint } from '../css/cssUtils'
import { withCss, type Css } from '../css/withCss'

type Direction = 'row' | 'row-reverse' | 'column' | 'column-reverse'

export interface FrameProps extends Omit<
  AppFrameProps,
  'direction' | 'parentDirection' | 'width' | 'height' | 'shadow' | 'shadowInverted'
> {
  direction?: Direction
  /** Tells "fill" what to do. A Frame sets it on the Frames that are its direct children. */
  parentFrameDirection?: Direction
  /** "hug" is as small as the content. */
  width?: Extent | 'hug'
  height?: Extent | 'hug'
  /** In units of `baseNumber`, like all spaces. */
  margin?: Padding
  /**
   * Holds over margin, which is merely its default. With gap it is the other way round: gap holds
   * over gapInBaseNumber.
   */
  marginInBaseNumber?: Padding
  /** Not on windows that are at least so wide. */
  hideUp?: Breakpoint
  /** Not on narrower windows. */
  hideDown?: Breakpoint
  overflowX?: 'visible' | 'hidden' | 'scroll' | 'auto'
  overflowY?: 'visible' | 'hidden' | 'scroll' | 'auto'
  onClick?: (event: GestureResponderEvent) => void
  disabled?: boolean
  /** Holds over the props above. */
  sx?: Sx
  css?: Css
  className?: string
}

const axisOf = (direction: Direction) => (direction.startsWith('row') ? 'row' : 'column')

/**
 * Handles the two cases that need no parent itself and leaves the rest to extentStyle. "fill"
 * without a parent Frame becomes 100%, so the 'column' fallback below is reached only by values
 * other than "fill".
 */
function extent(dimension: 'width' | 'height', value: FrameProps['width'], parent: Direction | undefined) {
  if (value === 'hug') return { [dimension]: 'fit-content' }
  if (value === 'fill' && !parent) return { [dimension]: '100%' }
  return extentStyle(dimension, value, axisOf(parent ?? 'column'))
}

/** As `padding` does it, on the outside. */
function marginStyle(margin: Padding | undefined) {
  // Only the keys are renamed: a paddingLeft of 8 becomes a marginLeft of 8.
  const entries = Object.entries(paddingStyle(margin))
  return Object.fromEntries(entries.map(([key, value]) => [key.replace('padding', 'margin'), value]))
}

/** The layout box of a web page, described in a designer's terms. */
export function Frame({
  direction = 'column',
  parentFrameDirection,
  alignment,
  distribution = 'packed',
  width,
  height,
  padding,
  paddingInBaseNumber = padding,
  margin,
  marginInBaseNumber = margin,
  gapInBaseNumber = 0,
  gap = gapInBaseNumber,
  backgroundColor,
  borderRadius,
  borderType = 'none',
  borderColor = 'grey500',
  borderWidth = 1,
  hideUp,
  hideDown,
  overflowX,
  overflowY,
  onClick,
  sx: ownSx,
  css,
  className,
  style,
  children,
  ...attributes
}: FrameProps) {
  // Later entries hold over earlier ones, so ownSx has to stay last. A missing borderRadius and a
  // borderType of 'none' add no keys at all, which leaves borderColor and borderWidth without
  // effect.
  const sx = mergeSx(
    { flexDirection: direction, gap: gap * baseNumber, backgroundColor },
    alignmentStyle(axisOf(direction), alignment, distribution),
    extent('width', width, parentFrameDirection),
    extent('height', height, parentFrameDirection),
    paddingStyle(paddingInBaseNumber),
    marginStyle(marginInBaseNumber),
    borderRadius && sizes.borderRadius[borderRadius],
    borderType !== 'none' && { borderStyle: borderType, borderWidth, borderColor },
    ownSx,
  )
  // css is spread last, so a key in it replaces the same key from the props. When nothing is set,
  // withCss gets false below rather than an empty object.
  const rules: Css = {
    ...(hideUp && responsiveHideUp(hideUp)),
    ...(hideDown && responsiveHideDown(hideDown)),
    ...(overflowX && { overflowX }),
    ...(overflowY && { overflowY }),
    ...css,
  }
  // Only direct children are compared with Frame. One inside a fragment or another component isn't
  // told the direction, so its "fill" falls back to 100%.
  return (
    <Box
      {...attributes}
      onPress={onClick}
      sx={sx}
      style={[withCss(Object.keys(rules).length > 0 && rules, className), style]}
    >
      {Children.map(children, (child) =>
        isValidElement<FrameProps>(child) && child.type === Frame
          ? cloneElement(child, { parentFrameDirection: direction })
          : child,
      )}
    </Box>
  )
}
