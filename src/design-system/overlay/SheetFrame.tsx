import { useState, type ReactNode } from 'react'
import { KeyboardAvoidingView, PanResponder, StyleSheet, type DimensionValue } from 'react-native'
import { useLatest } from '@/foundation/hooks'
import { frameShadow } from '../frame/frameLayout'
import type { Keyframes, MotionStyle } from '../motion/motionStyle'
import { MotionView } from '../motion/MotionView'
import { PressArea } from '../press/PressArea'
import { Container } from '../screen/Container'
import { useScreenContext } from '../screen/ScreenContext'
import { useT } from '../texts/useT'
import { easeOut } from '../tokens/animations'
import { colors } from '../tokens/colors'
import { baseNumber } from '../tokens/sizes'

export const backdrop = { backdropColor: colors.grey900, backdropOpacity: 0.3 }
export const MAX_HEIGHT_SHARE = 0.9
export const HIDE_DURATION = 200

export interface SheetFrameProps {
  isOpen: boolean
  /** Asked for by a tap above the panel, a drag down, Escape or Android's back key. */
  onClose?: () => void
  minHeight?: DimensionValue
  avoidKeyboard?: boolean
  children?: ReactNode
}

const rise: Keyframes = {
  from: { transform: [{ translateY: '100%' }] },
  to: { transform: [{ translateY: '0%' }] },
}
const dim: Keyframes = { from: { opacity: 0 }, to: { opacity: backdrop.backdropOpacity } }
const timing: MotionStyle = {
  animationDuration: 300,
  animationTimingFunction: easeOut,
  transitionDuration: HIDE_DURATION,
}

/** The dimmed ground and the rising panel, for a sheet in a modal and for one that is a route. */
export function SheetFrame({ isOpen, onClose, minHeight, avoidKeyboard, children }: SheetFrameProps) {
  const t = useT()
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Boolean(avoidKeyboard)}
      onAccessibilityEscape={onClose}
      style={styles.ground}
    >
      <MotionView
        style={[
          styles.place,
          timing,
          { minHeight, animationName: rise, transitionProperty: 'transform' },
          { transform: [{ translateY: isOpen ? '0%' : '100%' }], pointerEvents: isOpen ? 'auto' : 'none' },
        ]}
      >
        <Container fullscreen={false} style={styles.fill}>
          <Panel onClose={onClose}>{children}</Panel>
        </Container>
      </MotionView>
      {/* After the panel, so that the focus and screen readers begin with the content. */}
      <MotionView
        style={[
          styles.backdrop,
          timing,
          {
            animationName: dim,
            transitionProperty: 'opacity',
            opacity: isOpen ? backdrop.backdropOpacity : 0,
          },
        ]}
      >
        {onClose && (
          <PressArea
            aria-label={t('ondrel:Sheet.dismiss')}
            onPress={() => isOpen && onClose()}
            sx={{ flex: 1, cursor: 'auto', outlineColor: 'white', outlineOffset: -4 }}
          />
        )}
      </MotionView>
    </KeyboardAvoidingView>
  )
}

const CLOSING_DISTANCE = 96
const CLOSING_SPEED = 0.8

function Panel({ onClose, children }: Pick<SheetFrameProps, 'onClose' | 'children'>) {
  const { measures } = useScreenContext()
  const close = useLatest(onClose)
  const [drag, setDrag] = useState(0)
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      // Content that is scrolled goes back to its top first.
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        close.current !== undefined && measures.get().scrollOffset <= 0 && dy > Math.max(8, 2 * Math.abs(dx)),
      onPanResponderMove: (_, { dy }) => setDrag(Math.max(dy, 0)),
      onPanResponderRelease(_, { dy, vy }) {
        setDrag(0)
        if (dy > CLOSING_DISTANCE || (dy > 0 && vy > CLOSING_SPEED)) close.current?.()
      },
      // A mouse selects the text that it drags over, which mustn't end the drag.
      onPanResponderTerminationRequest: ({ nativeEvent }) =>
        !('type' in nativeEvent && nativeEvent.type === 'selectionchange'),
      onPanResponderTerminate: () => setDrag(0),
    }),
  )
  return (
    <MotionView
      {...panHandlers}
      tabIndex={-1}
      style={[
        styles.fill,
        styles.panel,
        { transform: [{ translateY: drag }], transitionProperty: 'transform' },
        { transitionDuration: drag ? 0 : HIDE_DURATION },
      ]}
    >
      {children}
    </MotionView>
  )
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: backdrop.backdropColor },
  place: { zIndex: 1, flexShrink: 1, maxHeight: `${MAX_HEIGHT_SHARE * 100}%` },
  fill: { flexGrow: 1, flexShrink: 1 },
  panel: {
    overflow: 'hidden',
    backgroundColor: colors.white,
    borderTopLeftRadius: 6 * baseNumber,
    borderTopRightRadius: 6 * baseNumber,
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...frameShadow('lg', true),
  },
})
