import { useEffect } from 'react'
import { backKey } from '@/platform/backKey'
import { useLatest } from '@/foundation/hooks'
import type { UseRouteAsDialog } from './useRouteAsDialog'

/** The navigator hides the screens below from screen readers, but leaves them to the keyboard. */
function screensBelow(element: HTMLElement): HTMLElement[] {
  const parent = element.parentElement
  if (!parent) return []
  const hidden = parent.querySelectorAll<HTMLElement>(':scope > [aria-hidden="true"]:not([inert])')
  return [...hidden, ...screensBelow(parent)]
}

/** The focus moves in and can't reach what lies below; Escape and Back close. The screen below takes its focus back. */
export const useRouteAsDialog: UseRouteAsDialog = (dialog, isInFront, onClose) => {
  const close = useLatest(onClose)
  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement | null
    if (!isInFront || !element) return

    const below = screensBelow(element)
    for (const screen of below) screen.inert = true
    if (!element.contains(document.activeElement)) {
      element.querySelector<HTMLElement>('[tabindex="-1"]')?.focus({ preventScroll: true })
    }

    // On release, as modals do. One that is open above this sheet holds the focus, and so gets the key alone.
    const closeOnEscape = ({ key, target }: KeyboardEvent) => {
      if (key === 'Escape' && (target === document.body || element.contains(target as Node))) close.current()
    }
    document.addEventListener('keyup', closeOnEscape)
    const releaseBackKey = backKey.take(() => close.current())
    return () => {
      releaseBackKey()
      document.removeEventListener('keyup', closeOnEscape)
      for (const screen of below) screen.inert = false
    }
  }, [dialog, isInFront, close])
}
