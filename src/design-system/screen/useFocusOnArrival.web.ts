import { useEffect, useRef } from 'react'
import type { UseFocusOnArrival } from './useFocusOnArrival'

const isLost = (focused: Element | null) =>
  !focused || focused === document.body || focused.closest('[aria-hidden="true"]') !== null

function focusQuietly(element: HTMLElement) {
  element.tabIndex = -1
  element.style.outline = 'none'
  element.focus({ preventScroll: true })
}

/**
 * The focus goes to the title of a new screen, and back to where it was on an old one.
 * It stays on what is still there: a tab, a field that asked for it, an open sheet.
 */
export const useFocusOnArrival: UseFocusOnArrival = (screen, isInFront, titles) => {
  const last = useRef<HTMLElement>(null)
  useEffect(() => {
    const element = screen.current as unknown as HTMLElement | null
    if (!isInFront || !element) return

    if (isLost(document.activeElement)) last.current?.focus({ preventScroll: true })
    // The bar's title stands first, and is no heading any more once the content has one.
    if (isLost(document.activeElement)) focusQuietly([...element.querySelectorAll('h1')].at(-1) ?? element)

    const remember = (event: FocusEvent) => void (last.current = event.target as HTMLElement)
    element.addEventListener('focusin', remember)
    return () => element.removeEventListener('focusin', remember)
    // A title that comes later takes the place of the bar's, and the focus with it.
  }, [screen, isInFront, titles])
}
