import type { ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { Frame } from '../layout/Frame'
import { usePageElement } from './usePageElement'

export const footerSlot = (modalName: string) => `modal-${modalName}-footer`

interface FullWidthModalFooterProps {
  modalName: string
  children?: ReactNode
}

/** Stays at the foot of the modal while its content scrolls. It may be drawn before the modal is there. */
export function FullWidthModalFooter({ modalName, children }: FullWidthModalFooterProps) {
  const slot = usePageElement(footerSlot(modalName), 100)
  if (!slot) return null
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
