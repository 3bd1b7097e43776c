import { useEffect, type ReactNode } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { device } from '@/platform/device'
import { useCountryApp } from '../app/CountryApp'
import { performanceService } from '../monitoring/performanceService'
import { rootNavigation } from '../navigation/rootNavigation'
import { useNotificationPermission } from '../notifications/useNotificationPermission'
import { useIsLoggedIn } from '../session/LoginContext'
import { makeNumericVersionNumber } from './makeNumericVersionNumber'
import { useAnalytics } from './TrackingNativeClientProvider'
import { TrackingProvider, useTracking } from './TrackingProvider'
import { useAccessibilityProperties } from './useAccessibilityProperties'
import { trackedNameOf } from './useTrackRoute'

/** Hands every event of the app to analytics, with the screen that is open at that moment. */
export function RootTrackingProvider({ children }: { children: ReactNode }) {
  const { appName, identifiesMembersItself } = useCountryApp().tracking
  const { track } = useAnalytics()

  const data = () => ({
    ...(!identifiesMembersItself && { app: appName }),
    category: 'main_mobile_app',
    screen: rootNavigation.isReady() ? trackedNameOf(rootNavigation.getCurrentRoute()?.name) : undefined,
  })

  return (
    <TrackingProvider dispatch={track} data={data}>
      {!identifiesMembersItself && <IdentifyMember appName={appName} />}
      <TrackPerformance />
      {children}
    </TrackingProvider>
  )
}

function IdentifyMember({ appName }: { appName: string }) {
  const { identify } = useAnalytics()
  const { isLoggedIn } = useIsLoggedIn()
  const currentUserId = useCurrentUserId()
  const { notificationPermission } = useNotificationPermission()
  const accessibility = useAccessibilityProperties()
  const userId = isLoggedIn && currentUserId ? String(currentUserId) : undefined

  useEffect(() => {
    identify(userId, {
      last_mobile_app_name: appName,
      last_mobile_app_version: device.appVersion,
      last_mobile_app_version_numeric: makeNumericVersionNumber(device.appVersion),
      last_mobile_app_bundle_id: device.bundleId,
      notification_permission: notificationPermission,
      ...accessibility,
    })
  }, [identify, userId, appName, notificationPermission, accessibility])

  return null
}

function TrackPerformance() {
  const { trackEvent } = useTracking()
  useEffect(() => {
    performanceService.setTrackEvent(trackEvent)
    performanceService.trackApplicationInitialized()
  }, [trackEvent])
  return null
}
