import { useId, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { createPortal } from 'react-dom'
import { useT } from '../../texts/useT'
import { TitleIdContext } from './titleId'
import { useHeldFocus } from './useHeldFocus'
import { usePageElement } from './usePageElement'

/** The first of these that takes the focus from the Tab key gets it. */
function focusFirst(elements: HTMLElement[]) {
  for (const element of elements) {
    if (element.tabIndex < 0) continue
    element.focus()
    if (document.activeElement === element) return
  }
}

interface PageOverlayProps {
  /** Without an element of this id in the page, nothing is drawn. */
  containerId: string
  isOpen: boolean
  /** Asked for by Escape. */
  onClose: () => void
  /** What a screen reader calls it as long as nothing in it is its title. */
  label?: string
  ref?: Ref<View>
  children: ReactNode
}

/** A dialog in the page's own container, which holds the focus while it is open. */
export function PageOverlay({ containerId, isOpen, onClose, label, ref, children }: PageOverlayProps) {
  const t = useT()
  const titleId = useId()
  const container = usePageElement(containerId)
  const dialog = useRef<View>(null)
  useImperativeHandle(ref, () => dialog.current!)
  useHeldFocus(container, dialog, isOpen, onClose)
  if (!container) return null

  const stops = () => [...(dialog.current as unknown as HTMLElement).querySelectorAll<HTMLElement>('*')]
  const name = { 'aria-labelledby': titleId, 'aria-label': label ?? t('ondrel:Sheet.name') }
  return createPortal(
    <>
      {/* The Tab key goes round and round. */}
      {isOpen && <View tabIndex={0} onFocus={() => focusFirst(stops().reverse())} />}
      <View
        ref={dialog}
        {...(isOpen && { ...name, role: 'dialog', 'aria-modal': true })}
        tabIndex={-1}
        style={styles.dialog}
      >
        <TitleIdContext value={titleId}>{children}</TitleIdContext>
      </View>
      {isOpen && <View tabIndex={0} onFocus={() => focusFirst(stops())} />}
    </>,
    container,
  )
}

const styles = StyleSheet.create({
  dialog: {
    position: 'absolute',
    inset: 0,
    pointerEvents: 'box-none',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})
