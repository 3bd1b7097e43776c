import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { useToday } from '@/foundation/today'
import { coverageWillStart, noCoverage } from '../member/coverageStatus'

/** The health services aren't promoted to a member whose cover hasn't begun. Nothing while that isn't known. */
export function useAwaitsCover() {
  const today = useToday()
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  return info && (noCoverage(info) || coverageWillStart(info, today))
}
