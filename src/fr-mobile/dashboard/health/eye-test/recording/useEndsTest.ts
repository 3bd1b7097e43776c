import { useEffect } from 'react'
import { useLatest } from '@/foundation/hooks'
import { useAcuityContext } from '../context'
import { onInterruption } from './onInterruption'

/**
 * For every step that speaks to a member who stands away from the phone: an interruption ends the test on its error
 * page. The phone's own question about the microphone counts as one, so ask before: see `Microphone`.
 */
export function useEndsTest(isUnderWay = true) {
  const { fail } = useAcuityContext()
  const latestFail = useLatest(fail)
  useEffect(
    () => (isUnderWay ? onInterruption(() => latestFail.current()) : undefined),
    [isUnderWay, latestFail],
  )
}
