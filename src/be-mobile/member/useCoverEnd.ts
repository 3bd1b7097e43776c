import { useMemo } from 'react'
import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { useToday } from '@/foundation/today'
import { coverageHasEnded } from './coverageStatus'

/** The end of the member's cover, which is that of the whole family. While it isn't known, there is none. */
export function useCoverEnd() {
  const today = useToday()
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  return useMemo(
    () => ({
      /** Still covered. */
      lastDay: info?.coverageEndDate,
      hasEnded: coverageHasEnded(info, today),
      isAfterEnd: (day: string | null | undefined) => !!day && coverageHasEnded(info, day),
    }),
    [info, today],
  )
}
