import { useEffect } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { setting } from '@/platform/settings'
import { startShakeBugs, stopShakeBugs } from '@/shared/common-mobile/monitoring/shakeBugs'
import { useIsDebugMode } from '../developer/useIsDebugMode'

/** Staff report a problem by shaking the phone. */
export function useProblemReports() {
  const isDebugMode = useIsDebugMode()
  const userId = useCurrentUserId()
  useEffect(() => {
    if (!isDebugMode) return undefined
    void startShakeBugs({ clientSecret: setting('SHAKEBUGS_CLIENT_SECRET'), userId })
    return stopShakeBugs
  }, [isDebugMode, userId])
}
