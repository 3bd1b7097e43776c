import { useEffect } from 'react'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { useLatest } from '@/foundation/hooks'
import type { UseEscapeKey } from './useEscapeKey'

/** As in every player of a browser. What is open above the screen closes first. */
export const useEscapeKey: UseEscapeKey = (onPress) => {
  const press = useLatest(onPress)
  const isInFront = useIsRouteFocused()
  useEffect(() => {
    if (!isInFront) return
    function follow({ key, target }: KeyboardEvent) {
      const isAbove = target instanceof Element && target.closest('[aria-modal="true"], dialog')
      if (key === 'Escape' && !isAbove) press.current?.()
    }
    document.addEventListener('keyup', follow)
    return () => document.removeEventListener('keyup', follow)
  }, [isInFront, press])
}
