import { useEffect, useState } from 'react'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { useLatest } from '@/foundation/hooks'

/** Long enough to see that the film is over. */
const LEAVE_AFTER_MS = 1000

/** Closes a moment after the film has ended, unless the member has left the screen or plays it again. */
export function useCloseAtEnd(onClose: () => void) {
  const close = useLatest(onClose)
  const isFocused = useIsRouteFocused()
  const [hasEnded, setHasEnded] = useState(false)

  useEffect(() => {
    if (!hasEnded || !isFocused) return
    const timer = setTimeout(() => close.current(), LEAVE_AFTER_MS)
    return () => clearTimeout(timer)
  }, [hasEnded, isFocused, close])

  return setHasEnded
}
