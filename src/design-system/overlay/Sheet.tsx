import { useEffect, useRef, useState } from 'react'
import { useLatest } from '@/foundation/hooks'
import { Box } from '../box/Box'
import { useReducedMotion } from '../motion/useReducedMotion'
import { useIsRouteFocused } from '../screen/surroundings'
import { useT } from '../texts/useT'
import { ToastContainer } from '../toast/ToastContainer'
import { Modal } from './Modal'
import { HIDE_DURATION, SheetFrame, type SheetFrameProps } from './SheetFrame'

export interface SheetProps extends Omit<SheetFrameProps, 'isOpen'> {
  visible: boolean
  /** Called once the sheet has gone: the moment to open another. */
  onHide?: () => void
  /** What a screen reader calls it. */
  label?: string
}

/** A panel that rises over the screen and holds the focus until it closes. */
export function Sheet({ visible, onHide, label, children, ...frame }: SheetProps) {
  const t = useT()
  const hideDuration = useReducedMotion() ? 0 : HIDE_DURATION

  // It leaves with what it last showed, although callers clear their data as they close it.
  const [shown, setShown] = useState<Pick<SheetProps, 'children'>>()
  // A modal lies above all that opened before it: it steps aside while its route is covered.
  const isOpen = useIsRouteFocused() && visible
  if (isOpen && (!shown || shown.children !== children)) setShown({ children })
  useEffect(() => {
    if (isOpen || !shown) return
    const timer = setTimeout(() => setShown(undefined), hideDuration)
    return () => clearTimeout(timer)
  }, [isOpen, shown, hideDuration])

  const isGone = !visible && !shown
  const wasGone = useRef(isGone)
  const hide = useLatest(onHide)
  useEffect(() => {
    if (isGone && !wasGone.current) hide.current?.()
    wasGone.current = isGone
  }, [isGone, hide])

  if (!shown) return null
  return (
    <Modal
      transparent
      hardwareAccelerated
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={label ?? t('ondrel:Sheet.name')}
      onRequestClose={() => isOpen && frame.onClose?.()}
    >
      <Box sx={{ flex: 1 }}>
        <SheetFrame {...frame} isOpen={isOpen}>
          {shown.children}
        </SheetFrame>
      </Box>
      {/* A modal covers the app's own toasts. */}
      {isOpen && <ToastContainer />}
    </Modal>
  )
}
