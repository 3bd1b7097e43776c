import { useEffect, useState } from 'react'
import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { useUserAudienceTagsQuery } from '@/api-sdk/fr/audienceTags'
import { useLatest } from '@/foundation/hooks'
import { device } from '@/platform/device'
import { useFrConfig } from '../../../config'
import { useIsDebugMode } from '../../../developer/useIsDebugMode'
import { useAppSelector, useTypedDispatch } from '../../../store/hooks'
import { shouldRefreshHelpContent, updateHelpCenterContent } from '../../help/self-help/selfHelp'

const PAUSE_AFTER_FAILURE = 60_000

/** Loads the older help tree into the store when it is missing or out of date. Meanwhile what is there serves. */
export function useRefreshSelfHelp() {
  const { selfHelpMap, selfHelpCacheExpiration } = useAppSelector(({ helpCenter }) => helpCenter)
  const sdk = useApiSdk()
  const userId = useCurrentUserId()
  const dispatch = useTypedDispatch()
  const config = useFrConfig()
  const showDebug = useIsDebugMode()
  const [failures, setFailures] = useState(0)

  const refresh = useLatest(async () => {
    const userAudienceTags = await useUserAudienceTagsQuery.fetch(sdk, userId).catch(() => undefined)
    const options = { userAudienceTags, showDebug, isMobile: true, appVersion: device.appVersion }
    return updateHelpCenterContent({ config, options, dispatch })
  })

  useEffect(() => {
    if (!shouldRefreshHelpContent(selfHelpMap, selfHelpCacheExpiration)) return
    let isOver = false
    let timer: ReturnType<typeof setTimeout> | undefined
    void refresh.current().then((map) => {
      if (!map && !isOver) timer = setTimeout(() => setFailures((count) => count + 1), PAUSE_AFTER_FAILURE)
    })
    return () => {
      isOver = true
      clearTimeout(timer)
    }
  }, [selfHelpMap, selfHelpCacheExpiration, failures, refresh])
}
