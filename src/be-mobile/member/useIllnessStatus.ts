import { useCallback } from 'react'
import { addMonths, hasEnded, parseDate } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import type { IllnessStatus } from '../formats/statuses'
import { useCoverEnd } from './useCoverEnd'

/** A specialist may have no time before, and without a new report the recognition lapses. */
const MONTHS_TO_RENEW = 2

/**
 * Gives how a recognition stands, by its last day if it has one. Nothing once the cover may have ended, which would pay for
 * the care; nor is a recognition renewed that outlasts it.
 */
export function useIllnessStatus() {
  const today = useToday()
  const { mayEndBefore } = useCoverEnd()
  return useCallback(
    (lastDay: string | null | undefined): IllnessStatus | undefined => {
      if (mayEndBefore(today)) return undefined
      if (lastDay && hasEnded(lastDay, today)) return 'ended'
      const isEnding = lastDay && parseDate(lastDay) < addMonths(parseDate(today), MONTHS_TO_RENEW)
      return isEnding && !mayEndBefore(lastDay) ? 'ending' : 'recognised'
    },
    [today, mayEndBefore],
  )
}
