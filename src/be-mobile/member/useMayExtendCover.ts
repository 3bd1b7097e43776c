import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { useToday } from '@/foundation/today'
import { hasCoverToExtend } from './coverageStatus'

/** Whether to show the ways to more cover. */
export function useMayExtendCover() {
  const today = useToday()
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  return hasCoverToExtend(info, today)
}
