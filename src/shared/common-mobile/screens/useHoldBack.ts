import { useEffect, useState } from 'react'

const PATIENCE_MS = 2000

/**
 * For what stands below parts that have yet to arrive: they would push it away from the finger. So a first visit shows
 * both together. One slow answer holds nothing back for long, and what has once shown stays.
 */
export function useHoldBack(isAwaited: boolean) {
  const [isHeld, setIsHeld] = useState(isAwaited)
  if (isHeld && !isAwaited) setIsHeld(false)

  useEffect(() => {
    const timer = setTimeout(() => setIsHeld(false), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [])
  return isHeld
}
