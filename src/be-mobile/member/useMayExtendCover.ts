import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { useToday } from '@/foundation/today'
import { hasCoverToExtend } from './coverageStatus'

/**
 * Whether to show the ways to more cover. When the answer on the cover has failed they stay: the pages that they lead to
 * ask for it again, and decide.
 */
export function useMayExtendCover() {
  const today = useToday()
  const { data: info, isFetched } = useCurrentOrLastCoverageInfoQuery()
  return info ? hasCoverToExtend(info, today) : isFetched
}
