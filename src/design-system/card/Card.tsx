import type { ReactNode } from 'react'
import { Platform, type StyleProp, type ViewStyle } from 'react-native'
import { Box, type BoxProps } from '../box/Box'
import type { Sx } from '../box/sx'
import { frameShadow, type FrameShadow } from '../frame/frameLayout'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import { useThemeConfig } from '../theme/OndrelProvider'
import type { Color } from '../tokens/resolveColor'
import { baseNumber, sizes } from '../tokens/sizes'

export const CARD_PADDING = 4 * baseNumber
const EDGE_PADDING = 2
const corners = sizes.borderRadius.size16

export interface CardProps extends Omit<BoxProps, 'children' | 'role' | 'haptic'> {
  /** A button, if it has `onPress`. `null` for a pressable card that holds controls of its own. */
  role?: PressAreaProps['role']
  selected?: boolean
  backgroundColor?: Color
  shadow?: FrameShadow
  /** The border included. */
  paddingHorizontal?: number
  paddingVertical?: number
  edgeToEdge?: boolean
  useHaptics?: boolean
  children?: ReactNode | ((state: { pressed: boolean }) => ReactNode)
}

// A browser lets a button be pressed but not selected; phones know it the other way round.
const chosen = Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected'

export function Card({
  role,
  selected,
  backgroundColor = 'white',
  shadow = 'sm',
  paddingHorizontal = CARD_PADDING,
  paddingVertical = CARD_PADDING,
  edgeToEdge,
  useHaptics,
  sx,
  children,
  ...rest
}: CardProps) {
  const { selectedColor } = useThemeConfig().components.Card
  const isSelected = selected && !rest.disabled
  const borderWidth = isSelected ? 2 : 1
  // The border comes off the padding, so that the content stays put when the card is chosen.
  const inset = (padding: number) => Math.max(0, (edgeToEdge ? EDGE_PADDING : padding) - borderWidth)

  // Two boxes: the one that clips its content would clip its own shadow.
  const outer: Sx = { ...corners, ...frameShadow(shadow), backgroundColor, ...sx }
  const inner = ({ pressed }: { pressed: boolean }) => (
    <Box
      sx={{
        ...corners,
        flexGrow: 1,
        overflow: 'hidden',
        borderWidth,
        borderColor: isSelected ? selectedColor : pressed ? 'grey200' : rest.disabled ? 'grey50' : 'grey100',
        paddingHorizontal: inset(paddingHorizontal),
        paddingVertical: inset(paddingVertical),
      }}
    >
      {typeof children === 'function' ? children({ pressed }) : children}
    </Box>
  )

  if (!rest.onPress) {
    return (
      <Box aria-disabled={rest.disabled} {...rest} role={role ?? undefined} sx={outer}>
        {inner({ pressed: false })}
      </Box>
    )
  }
  return (
    <PressArea
      {...(role === undefined && { [chosen]: selected })}
      {...rest}
      role={role}
      haptic={useHaptics ? 'light' : undefined}
      sx={{ ...outer, pressStyle: { backgroundColor: 'grey50' } }}
    >
      {inner}
    </PressArea>
  )
}

export interface CardCoverProps {
  touchesTopEdge?: boolean
  touchesBottomEdge?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Reaches the edges of a card that has the default padding. */
export function CardCover({ touchesTopEdge = true, touchesBottomEdge, ...rest }: CardCoverProps) {
  return (
    <Box
      {...rest}
      sx={{
        marginHorizontal: -CARD_PADDING,
        marginTop: touchesTopEdge ? -CARD_PADDING : undefined,
        marginBottom: touchesBottomEdge ? -CARD_PADDING : undefined,
      }}
    />
  )
}
