import { useEffect, useState } from 'react'
import type { Steps } from '../steps/readers'

const PATIENCE_MS = 1000

/** The phone answers within moments or, without a sensor or the member's leave, not at all. */
export function useIsMissing(steps: Steps) {
  const [isLate, setIsLate] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [])
  return isLate && steps === null
}
