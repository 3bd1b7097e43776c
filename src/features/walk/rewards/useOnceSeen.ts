import { useEffect, useRef } from 'react'
import { useLatest } from '@/foundation/hooks'
import { useIsSeen } from '@/shared/health-content/exercises/useIsSeen'

/** Acts once, when the page has been in front for so long without a break: nothing counts behind the lock. */
export function useOnceSeen(milliseconds: number | null, action: () => void) {
  const isSeen = useIsSeen()
  const latest = useLatest(action)
  const isDone = useRef(false)
  useEffect(() => {
    if (!isSeen || milliseconds === null || isDone.current) return
    const timer = setTimeout(() => {
      isDone.current = true
      latest.current()
    }, milliseconds)
    return () => clearTimeout(timer)
  }, [isSeen, milliseconds, latest])
}
