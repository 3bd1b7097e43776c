import { use, useEffect, useId, useState, type ReactNode } from 'react'
import { Keyboard, Platform, StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { FullWindowOverlay } from 'react-native-screens'
import { MotionView } from '../motion/MotionView'
import { PressArea } from '../press/PressArea'
import { NAV_BAR_CONTENT_HEIGHT } from '../screen/Nav'
import { easeOut } from '../tokens/animations'
import { baseNumber, screenHorizontalPadding } from '../tokens/sizes'
import { useToastFloor } from './floor'
import { Toast } from './Toast'
import { addContainer, holdsTheWay, takeToast, useToastOf, type ToastRequest } from './toasts'

const EDGE = 6 * baseNumber
const CLEARANCE = 2 * baseNumber
/** Leaves the back button in reach. */
const BELOW_NAV_BAR = NAV_BAR_CONTENT_HEIGHT + 2 * CLEARANCE

/** Draws the toasts: one stands at the root, and one more in each modal that raises any. */
export function ToastContainer() {
  const id = useId()
  const toast = useToastOf(id)
  useEffect(() => addContainer(id), [id])

  // The region stands before its words come, or a screen reader would miss them.
  return (
    <View role="status" style={styles.region}>
      {toast && (
        <AboveSheets key={toast.id}>
          <PlacedToast {...toast} />
        </AboveSheets>
      )}
    </View>
  )
}

/** iOS presents sheets and modals above the app's whole root view. */
function AboveSheets({ children }: { children: ReactNode }) {
  if (Platform.OS !== 'ios') return children
  return (
    // As a modal, it would hide the screen from VoiceOver.
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
      <View style={styles.region}>{children}</View>
    </FullWindowOverlay>
  )
}

function PlacedToast({
  id,
  variant,
  message,
  action,
  position,
  duration,
  bottomOffset,
  hideOnInteract = true,
}: ToastRequest & { id: number }) {
  const { top = 0, bottom = 0 } = use(SafeAreaInsetsContext) ?? {}
  const keyboardHeight = useKeyboardHeight()
  const floor = useToastFloor()
  const offset = bottomOffset ?? Math.max(EDGE, bottom + CLEARANCE)
  const isOnTop = position === 'top'
  const place = isOnTop
    ? { top: top + BELOW_NAV_BAR }
    : { bottom: keyboardHeight + Math.max(offset, floor && floor + CLEARANCE) }

  const actionOnce = action && {
    label: action.label,
    onPress() {
      // It goes first, so that the action may raise another.
      if (takeToast(id)) (action.onPress ?? action.onClick)?.()
    },
  }
  // A tap hides it as well, which neither a keyboard nor a screen reader can do.
  const onDismiss = hideOnInteract && holdsTheWay({ duration, action }) ? () => void takeToast(id) : undefined
  const face = <Toast {...{ variant, message, onDismiss }} action={actionOnce} />
  return (
    <MotionView
      style={{
        ...place,
        position: 'absolute',
        width: '100%',
        maxWidth: Platform.OS === 'web' ? 480 + 2 * screenHorizontalPadding : undefined,
        paddingHorizontal: screenHorizontalPadding,
        animationName: { from: { opacity: 0, transform: [{ translateY: isOnTop ? -16 : 16 }] } },
        animationDuration: 200,
        animationTimingFunction: easeOut,
      }}
    >
      {hideOnInteract ? (
        <PressArea
          {...(action && { role: null, accessible: false, tabIndex: -1 })}
          onPress={() => takeToast(id)}
          sx={{ borderRadius: '$px16', pressStyle: { opacity: 0.8 } }}
        >
          {face}
        </PressArea>
      ) : (
        face
      )}
    </MotionView>
  )
}

function useKeyboardHeight() {
  const [height, setHeight] = useState(() => (Keyboard.isVisible() && Keyboard.metrics()?.height) || 0)
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ]
    return () => subscriptions.forEach((subscription) => subscription.remove())
  }, [])
  return height
}

const styles = StyleSheet.create({
  region: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
})
