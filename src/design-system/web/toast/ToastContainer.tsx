import { useSyncExternalStore } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { createPortal } from 'react-dom'
import { MotionView } from '../../motion/MotionView'
import { PressArea } from '../../press/PressArea'
import { easeOut } from '../../tokens/animations'
import { Toast } from './Toast'
import { hideToast, listenToToasts, shownToasts, type ShownToast } from './toasts'

function PlacedToast({
  id,
  variant,
  message,
  action,
  position = 'bottom',
  hideOnInteract = true,
}: ShownToast) {
  const hide = () => hideToast(id)
  const actionAndHide = action && {
    label: action.label,
    onPress() {
      // First, so that the action may raise the same toast again.
      if (hideOnInteract) hide()
      ;(action.onPress ?? action.onClick)?.()
    },
  }
  const face = <Toast {...{ variant, message }} action={actionAndHide} />
  return (
    <MotionView
      style={{
        animationName: {
          from: { opacity: 0, transform: [{ translateY: position === 'bottom' ? 16 : -16 }] },
        },
        animationDuration: 200,
        animationTimingFunction: easeOut,
      }}
    >
      {hideOnInteract ? (
        <PressArea
          {...(action && { role: null, accessible: false, tabIndex: -1 })}
          onPress={hide}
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

/** Draws the page's toasts, above all else. One stands in each page. */
export function ToastContainer() {
  const toasts = useSyncExternalStore(listenToToasts, shownToasts)
  const [top, bottom] = [true, false].map((isOnTop) =>
    toasts
      .filter(({ position = 'bottom' }) => (position !== 'bottom') === isOnTop)
      .map((toast) => <PlacedToast key={toast.id} {...toast} />),
  )
  // The region stands before its words come, or a screen reader would miss them.
  return createPortal(
    <View role="status" style={[styles.region, { position: 'fixed' } as unknown as ViewStyle]}>
      <View style={styles.stack}>{top}</View>
      <View style={styles.stack}>{bottom}</View>
    </View>,
    document.body,
  )
}

const styles = StyleSheet.create({
  region: {
    inset: 0,
    zIndex: 10000,
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    pointerEvents: 'none',
  },
  stack: { gap: 8, width: '100%', maxWidth: 480, pointerEvents: 'box-none' },
})
