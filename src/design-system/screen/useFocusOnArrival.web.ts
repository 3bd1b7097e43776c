import { useEffect, useRef } from 'react'
import type { UseFocusOnArrival } from './useFocusOnArrival'

const isLost = (focused: Element | null) =>
  !focused || focused === document.body || focused.closest('[aria-hidden="true"]') !== null

function focusQuietly(element: HTMLElement) {
  element.tabIndex = -1
  element.style.outline = 'none'
  element.focus({ preventScroll: true })
}

/** From the top of the screen down to a place in it. */
const headingsAbove = (place: HTMLElement, screen: HTMLElement) =>
  [...screen.querySelectorAll<HTMLElement>('h1, h2, h3')].filter(
    (heading) => heading.compareDocumentPosition(place) & Node.DOCUMENT_POSITION_FOLLOWING,
  )

/**
 * The focus goes to the title of a new screen, and back to where it was on an old one.
 * It stays on what is still there: a tab, a field that asked for it, an open sheet.
 * What had it may vanish, often with its own press: the heading above that place then tells what is there now.
 */
export const useFocusOnArrival: UseFocusOnArrival = (screen, isInFront) => {
  const last = useRef<HTMLElement>(null)
  const above = useRef<HTMLElement[]>([])
  useEffect(() => {
    const element = screen.current as unknown as HTMLElement | null
    if (!isInFront || !element) return

    function findFocus() {
      // The screen itself has it only while there is no title.
      const isMissing = () => isLost(document.activeElement) || document.activeElement === element
      if (isMissing()) last.current?.focus({ preventScroll: true })
      if (!isMissing()) return
      // The bar's title stands first, and is no heading any more once the content has one.
      const title = [...element!.querySelectorAll('h1')].at(-1)
      focusQuietly(above.current.findLast((heading) => heading.isConnected) ?? title ?? element!)
    }

    const remember = ({ target }: FocusEvent) => {
      last.current = target as HTMLElement
      above.current = headingsAbove(last.current, element)
    }
    // Before the first search: the title that it finds may vanish too, as the bar's does once the content has one.
    element.addEventListener('focusin', remember)
    findFocus()
    // The content's title often comes later. A dialog may hold the focus while its opener vanishes, so all is watched.
    const changes = new MutationObserver(() => {
      if (document.activeElement === element || last.current?.isConnected === false) findFocus()
    })
    changes.observe(document.body, { childList: true, subtree: true })
    return () => {
      changes.disconnect()
      element.removeEventListener('focusin', remember)
    }
  }, [screen, isInFront])
}
