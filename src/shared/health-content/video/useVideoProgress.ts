import { useEffect, useRef } from 'react'
import { useLatest } from '@/foundation/hooks'

const STEP = 0.05

/**
 * Reports the furthest part of the film that was reached: in steps of five per cent, and what is left of a step when
 * it pauses or closes.
 */
export function useVideoProgress(onMaxProgress: ((fraction: number) => void) | undefined) {
  const report = useLatest(onMaxProgress)
  const furthest = useRef({ reached: 0, reported: 0 })

  function tell(least: number) {
    const { reached, reported } = furthest.current
    if (reached <= reported || reached - reported < least) return
    furthest.current.reported = reached
    report.current?.(reached)
  }
  const latestTell = useLatest(tell)
  useEffect(() => () => latestTell.current(0), [latestTell])

  return {
    reach(fraction: number) {
      furthest.current.reached = Math.max(furthest.current.reached, fraction)
      tell(STEP)
    },
    settle: () => tell(0),
  }
}
