import { useEffect } from 'react'
import { appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { notifications, type NotificationEvent } from '@/platform/notifications'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useIsLoggedIn } from '../session/LoginContext'
import { useTracking } from '../tracking/TrackingProvider'
import { isData, listenToBackgroundPushes, logBackgroundEvent } from './backgroundEvents'
import type { NotificationHandler } from './types'

function route({ type, data }: NotificationEvent, handler: NotificationHandler) {
  if (isData(data)) handler({ type: data.local ? 'local' : 'push', data }, type === 'press')
}

async function batteryOptimization() {
  try {
    return {
      battery_optimization_enabled: String(await notifications.isBatteryOptimized()),
      power_manager_info: {
        manufacturer: device.manufacturer,
        model: device.model,
        version: device.systemVersion,
      },
    }
  } catch (error) {
    Logger.warn('🪫 Unable to retrieve Battery optimizations status', { error })
    return { battery_optimization_enabled: 'unknown' }
  }
}

/** Hands every press and delivery to the handler, pushed or local, beginning with the press that started the app. */
export function useSetupNotifeeNotificationListener(handler: NotificationHandler) {
  const latest = useLatest(handler)
  const isLoggedIn = useLatest(useIsLoggedIn().isLoggedIn === true)
  const { trackEvent } = useTracking()

  useEffect(() => {
    let isMounted = true
    const receive = (event?: NotificationEvent) => {
      if (!event || !isMounted) return
      if (appState.current() === 'background') logBackgroundEvent(event)
      route(event, latest.current)
    }
    const report = (error: unknown) => Logger.error('Could not set up notifications', { error })
    // What comes after a sign-out was meant for the former member, and tells of their health.
    const listening = notifications.onEvent(receive, () => isMounted && isLoggedIn.current).catch(report)
    listening
      .then(() => (isMounted ? notifications.takeLaunchPress() : undefined))
      .then(receive)
      .catch(report)
    const stopBackground = listenToBackgroundPushes((push) => route(push, latest.current))
    notifications.clearBadge().catch(() => {}) // not every launcher has one
    return () => {
      isMounted = false
      stopBackground()
      void listening.then((stop) => stop?.())
    }
  }, [latest, isLoggedIn])

  useEffect(() => {
    if (device.os !== 'android') return
    void batteryOptimization().then((properties) =>
      trackEvent({ name: 'battery_optimization_status_reported', properties }),
    )
  }, [trackEvent])
}
