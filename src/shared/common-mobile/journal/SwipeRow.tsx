import { useState, type ReactNode } from 'react'
import { PanResponder, StyleSheet, View } from 'react-native'
import {
  BaseText,
  colors,
  Icon,
  MotionView,
  PressArea,
  resolveColor,
  type Color,
  type IconProps,
} from '@/design-system'
import { useLatest } from '@/foundation/hooks'

const ACTION_WIDTH = 96
const SLIDE_DURATION = 200

export interface SwipeRowProps {
  icon: IconProps['visual']
  label: string
  /** Names the row too, for somebody who can't see which one the action belongs to. */
  'aria-label': string
  isDestructive?: boolean
  /** Colours of one's own, for the words and the icon and for what lies behind them. */
  color?: Color
  backgroundColor?: Color
  /** How far the row opens. */
  width?: number
  /** For a list that closes the row again. */
  onOpen?: (close: () => void) => void
  onClose?: (close: () => void) => void
  /** The row stays open until `close` is called, or it is swiped back. */
  onAction: (close: () => void) => void
  /** `uncover` is for a long press on the row. */
  children: (uncover: () => void) => ReactNode
}

/** A swipe to the left or a long press uncovers one action. Keyboards and screen readers reach it as the next button. */
export function SwipeRow(props: SwipeRowProps) {
  const { icon, label, 'aria-label': name, isDestructive, onAction, children, width = ACTION_WIDTH } = props
  const [isOpen, setIsOpen] = useState(false)
  const [isFocused, setIsFocused] = useState(false)
  const [drag, setDrag] = useState(0)
  const rest = isOpen || isFocused ? -width : 0
  const latest = useLatest({ ...props, rest, width, isOpen })

  function settle(open: boolean) {
    setDrag(0)
    setIsFocused(false)
    setIsOpen(open)
    const { isOpen: wasOpen, onOpen, onClose } = latest.current
    if (open !== wasOpen) (open ? onOpen : onClose)?.(() => settle(false))
  }

  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dx) > Math.max(8, 2 * Math.abs(dy)),
      onPanResponderMove: (_, { dx }) => setDrag(dx),
      onPanResponderRelease: (_, { dx }) => settle(latest.current.rest + dx < -latest.current.width / 2),
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: () => setDrag(0),
    }),
  )

  const { color = isDestructive ? 'negative700' : 'action700', backgroundColor } = props
  const act = () => onAction(() => settle(false))
  return (
    <View>
      <MotionView
        {...panHandlers}
        style={[
          styles.row,
          drag !== 0 && styles.dragged,
          {
            transform: [{ translateX: Math.min(0, Math.max(-width, rest + drag)) }],
            transitionProperty: 'transform',
            transitionDuration: drag ? 0 : SLIDE_DURATION,
          },
        ]}
      >
        {children(() => settle(true))}
      </MotionView>
      <PressArea
        aria-label={name}
        onPress={act}
        // VoiceOver would otherwise tap the row that covers the button.
        onAccessibilityTap={act}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[
          styles.action,
          { width: width - 12 },
          isDestructive && styles.destructive,
          backgroundColor && { backgroundColor: resolveColor(backgroundColor) },
        ]}
      >
        <Icon visual={icon} color={color} />
        <BaseText size="size14" color={color} align="center">
          {label}
        </BaseText>
      </PressArea>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { zIndex: 1, backgroundColor: colors.white },
  // A browser would take the end of a drag with the mouse for a click on the row.
  dragged: { pointerEvents: 'box-only' },
  action: {
    position: 'absolute',
    top: 4,
    bottom: 4,
    right: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.action50,
  },
  destructive: { right: 8, backgroundColor: colors.negative50 },
})
