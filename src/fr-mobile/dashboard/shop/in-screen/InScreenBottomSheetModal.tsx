import type { ReactNode } from 'react'

interface Props {
  isVisible: boolean
  /** By the sheet's own close button. */
  onClose(): void
  children: ReactNode
}

/** A sheet over the screen that opened it, which a page opened from it covers. */
export function InScreenBottomSheetModal(_: Props) {
  return null
}
