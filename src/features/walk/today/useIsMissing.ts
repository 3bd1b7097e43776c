import { useEffect, useState } from 'react'
import type { LiveSteps } from '../steps/liveSteps'

const PATIENCE_MS = 5000

/** The phone can't tell the steps, or hasn't answered for long. Until then nobody reads of a failure. */
export function useIsMissing(steps: LiveSteps) {
  const [isLate, setIsLate] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [])
  return steps === null || (isLate && steps === undefined)
}
