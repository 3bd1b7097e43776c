import { useMemo } from 'react'
import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { hasEnded } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { coverageHasEnded, noCoverage } from './coverageStatus'

/**
 * The end of the member's cover, which is that of the whole family. While it isn't known, the cover may have ended on any
 * day, so that no page promises it; `CoverNotLoaded` then offers to ask again. Without a cover, none holds a day to come.
 */
export function useCoverEnd() {
  const today = useToday()
  const { data: info, isFetched } = useCurrentOrLastCoverageInfoQuery()
  return useMemo(() => {
    const mayHaveEndedBy = (day: string) => !info || coverageHasEnded(info, day)
    return {
      /** Still covered. */
      lastDay: noCoverage(info) ? undefined : info?.coverageEndDate,
      isAwaited: !info && !isFetched,
      mayHaveEnded: mayHaveEndedBy(today),
      mayEndBefore: (day: string | null | undefined) =>
        !!day && (mayHaveEndedBy(day) || (noCoverage(info) && !hasEnded(day, today))),
    }
  }, [info, isFetched, today])
}
