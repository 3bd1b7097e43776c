import { useState, type ReactNode } from 'react'
import { PanResponder, StyleSheet, View } from 'react-native'
import { BaseText, colors, Icon, MotionView, PressArea, type IconProps } from '@/design-system'
import { useLatest } from '@/foundation/hooks'

const ACTION_WIDTH = 96
const SLIDE_DURATION = 200

interface SwipeRowProps {
  icon: IconProps['visual']
  label: string
  /** Names the row too, for somebody who can't see which one the action belongs to. */
  'aria-label': string
  isDestructive?: boolean
  /** For a list that closes the row again. */
  onOpen?: (close: () => void) => void
  /** The row stays open until `close` is called, or it is swiped back. */
  onAction: (close: () => void) => void
  /** `uncover` is for a long press on the row. */
  children: (uncover: () => void) => ReactNode
}

/** A swipe to the left or a long press uncovers one action. Keyboards and screen readers reach it as the next button. */
export function SwipeRow(props: SwipeRowProps) {
  const { icon, label, 'aria-label': name, isDestructive, onOpen, onAction, children } = props
  const [isOpen, setIsOpen] = useState(false)
  const [isFocused, setIsFocused] = useState(false)
  const [drag, setDrag] = useState(0)
  const rest = isOpen || isFocused ? -ACTION_WIDTH : 0
  const latest = useLatest({ rest, onOpen })

  function settle(open: boolean) {
    setDrag(0)
    setIsFocused(false)
    setIsOpen(open)
    if (open) latest.current.onOpen?.(() => settle(false))
  }

  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dx) > Math.max(8, 2 * Math.abs(dy)),
      onPanResponderMove: (_, { dx }) => setDrag(dx),
      onPanResponderRelease: (_, { dx }) => settle(latest.current.rest + dx < -ACTION_WIDTH / 2),
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: () => setDrag(0),
    }),
  )

  const color = isDestructive ? 'negative700' : 'action700'
  const act = () => onAction(() => settle(false))
  return (
    <View>
      <MotionView
        {...panHandlers}
        style={[
          styles.row,
          drag !== 0 && styles.dragged,
          {
            transform: [{ translateX: Math.min(0, Math.max(-ACTION_WIDTH, rest + drag)) }],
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
        style={[styles.action, isDestructive && styles.destructive]}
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
    width: ACTION_WIDTH - 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.action50,
  },
  destructive: { right: 8, backgroundColor: colors.negative50 },
})
