import { useEffect, useMemo, type RefObject } from 'react'
import type { View } from 'react-native'
import { useLatest } from '@/foundation/hooks'
import { moveFocus } from '@/platform/focus'
import { hearEscape } from './hearEscape'
import { holdPage, shownParts } from './holdPage'
import { stillPage } from './stillPage'

/** Where each open overlay gives the focus back to, in the order in which they opened. */
const returns: { to: HTMLElement | null }[] = []

/**
 * While it is open, an overlay has the focus and the rest of the page is out of reach. Escape asks it to close, and
 * the focus returns to what had it.
 */
export function useHeldFocus(
  container: HTMLElement | null,
  dialog: RefObject<View | null>,
  isOpen: boolean,
  onClose: () => void,
) {
  const close = useLatest(onClose)
  // Asked before the overlay's content is drawn, and with it a dialog that it may open with.
  const below = useMemo(() => (container && isOpen ? shownParts() : []), [container, isOpen])
  useEffect(() => {
    if (!container || !isOpen) return
    const own = { to: document.activeElement as HTMLElement | null }
    returns.push(own)
    const releases = [holdPage(container, below), stillPage(), hearEscape(container, () => close.current())]
    moveFocus(dialog.current)
    return () => {
      for (const release of releases) release()
      // What opened from here may stay, or close in the same moment.
      const place = returns.indexOf(own)
      const next = returns[place + 1]
      if (next) next.to = own.to
      returns.splice(place, 1)
      own.to?.focus({ preventScroll: true })
    }
  }, [container, dialog, isOpen, below, close])
}
