import type { ReactNode } from 'react'
import type { GestureResponderEvent, ViewStyle } from 'react-native'
import { Box } from '../../box/Box'
import { Icon, type IconProps } from '../../icon/Icon'
import { lookUp } from '../../pictures/lookUp'
import { PressArea } from '../../press/PressArea'
import type { Color } from '../../tokens/resolveColor'
import { TextNextSafe } from '../../typography/TextNext'

interface AnchorLook {
  /** Of the words, and of the bar beside the active section. */
  color: Color
  visual?: IconProps['visual']
}

const looks = {
  default: { color: '$grey700' },
  error: { color: '$red700', visual: 'RoundedCross' },
  warning: { color: '$orange700HighContrast', visual: 'RoundedExclamationMark' },
} satisfies Record<string, AnchorLook>

export interface AnchorProps {
  state?: keyof typeof looks
  isActive?: boolean
  href?: string
  onPress?: (event: GestureResponderEvent) => void
  children?: ReactNode
}

function Anchor({ state = 'default', isActive = false, href, onPress, children }: AnchorProps) {
  const look: AnchorLook = lookUp(looks, state) ?? looks.default
  const color = isActive && look === looks.default ? '$indigo500' : look.color
  return (
    <PressArea
      role="link"
      {...{ href }}
      aria-current={isActive || undefined}
      onPress={onPress}
      sx={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: '$px12',
        paddingLeft: '$px12',
        paddingVertical: '$px6',
        borderLeftWidth: 2,
        borderColor: isActive ? color : '$grey100',
        // Within, since a column that scrolls would cut the focus ring off.
        outlineOffset: -2,
      }}
    >
      <TextNextSafe weight="regular" color={color} sx={{ flexShrink: 1 }}>
        {children}
      </TextNextSafe>
      <Icon visual={look.visual} size="size16" color={color} />
    </PressArea>
  )
}

export interface AnchorsProps {
  /** Stays in sight while the page scrolls. */
  sticky?: boolean
  /** In pixels, from the top of the window. */
  stickyOffsetTop?: number
  children?: ReactNode
}

// React Native has no types for these.
const stuck = (top: number) =>
  ({
    position: 'sticky',
    top,
    overflowY: 'auto',
    maxHeight: `calc(100vh - ${top}px)`,
  }) as unknown as ViewStyle

/** Links to the sections of a page. */
export const Anchors = ({ sticky = false, stickyOffsetTop = 24, children }: AnchorsProps) => (
  <Box role="navigation" style={sticky && stuck(stickyOffsetTop)}>
    {children}
  </Box>
)
Anchors.Item = Anchor
