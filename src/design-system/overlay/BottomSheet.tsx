import { useEffect, useRef, useState, type ReactNode } from 'react'
import { Dimensions, Platform, View } from 'react-native'
import { useLatest } from '@/foundation/hooks'
import { VStack } from '../box/stacks'
import { useReducedMotion } from '../motion/useReducedMotion'
import { useGoBack, useIsRouteFocused } from '../screen/surroundings'
import { useT } from '../texts/useT'
import { statusBarHeight } from '../tokens/metrics'
import { Sheet, type SheetProps } from './Sheet'
import { SheetContent, type BottomSheetViewProps } from './SheetContent'
import { backdrop, HIDE_DURATION, MAX_HEIGHT_SHARE, SheetFrame } from './SheetFrame'
import { useRouteAsDialog } from './useRouteAsDialog'

type SheetRouteProps = BottomSheetViewProps & Pick<SheetProps, 'label'>

/** The whole of a route that is declared `as: 'sheet'`. Without `onClose`, closing goes back. */
function BottomSheetView({ onClose, label, ...content }: SheetRouteProps) {
  const t = useT()
  const dialog = useRef<View>(null)
  const isInFront = useIsRouteFocused()
  const goBack = useGoBack()
  const close = useLatest(onClose ?? goBack)
  const hideDuration = useReducedMotion() ? 0 : HIDE_DURATION

  // A route vanishes at once, so the panel slides away first. It returns if `onClose` keeps the route.
  const [isLeaving, setIsLeaving] = useState(false)
  if (isLeaving && !isInFront) setIsLeaving(false)
  useEffect(() => {
    if (!isLeaving) return
    const timer = setTimeout(() => {
      close.current()
      setIsLeaving(false)
    }, hideDuration)
    return () => clearTimeout(timer)
  }, [isLeaving, hideDuration, close])

  const leave = () => setIsLeaving(true)
  useRouteAsDialog(dialog, isInFront, leave)

  return (
    <View
      ref={dialog}
      role="dialog"
      aria-modal={isInFront}
      aria-label={label ?? content.navTitle ?? content.title ?? t('ondrel:Sheet.name')}
      style={{ flex: 1 }}
    >
      <SheetFrame
        isOpen={isInFront && !isLeaving}
        onClose={leave}
        minHeight={content.minHeight}
        avoidKeyboard
      >
        <SheetContent {...content} onClose={leave} />
      </SheetFrame>
    </View>
  )
}

export type BottomSheetModalProps = BottomSheetViewProps &
  Pick<SheetProps, 'visible' | 'onHide' | 'avoidKeyboard' | 'label'>

function BottomSheetModal({ visible, onHide, avoidKeyboard, label, ...content }: BottomSheetModalProps) {
  const { navTitle, title, onClose, minHeight } = content
  return (
    <Sheet {...{ visible, onHide, avoidKeyboard, onClose, minHeight }} label={label ?? navTitle ?? title}>
      <SheetContent {...content} />
    </Sheet>
  )
}

function BottomSheetActions({ children }: { children?: ReactNode }) {
  return (
    <VStack gap="$px12" sx={{ marginTop: '$px12' }}>
      {children}
    </VStack>
  )
}

// From Android 10 on, the window's height leaves the status bar out.
const missingHeight = Platform.OS === 'android' && Platform.Version >= 29 ? statusBarHeight : 0

export const BottomSheet = {
  View: BottomSheetView,
  Modal: BottomSheetModal,
  Actions: BottomSheetActions,
  /** For other overlays that dim the screen. */
  modalParams: backdrop,
  maxHeight: MAX_HEIGHT_SHARE * (Dimensions.get('window').height + missingHeight),
}
