import { use, type ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { Frame } from '../layout/Frame'
import { FullWidthModalContext } from './FullWidthModalContext'
import { usePageElement } from './PageOverlay'

export const footerSlot = (modalName: string) => `modal-${modalName}-footer`

interface FullWidthModalFooterProps {
  modalName: string
  children?: ReactNode
}

/** Stays at the foot of the modal while its content scrolls. It may be drawn before the modal is there. */
export function FullWidthModalFooter({ modalName, children }: FullWidthModalFooterProps) {
  const slot = usePageElement(footerSlot(modalName), 100)
  // The content outlasts the panel by a moment, and its footer would hang in the air.
  const { isOpen } = use(FullWidthModalContext)
  if (!slot || !isOpen) return null
  return createPortal(
    <Frame
      direction="row"
      alignment="middle-center"
      width="fill"
      padding={{ horizontal: 6, vertical: 3 }}
      backgroundColor="white"
      sx={{ minHeight: 82, shadowPreset: 'lg' }}
    >
      {children}
    </Frame>,
    slot,
  )
}
