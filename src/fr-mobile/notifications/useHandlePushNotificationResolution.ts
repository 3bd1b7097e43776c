import { useQueryClient } from '@tanstack/react-query'
import { openWhenReady } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import type { NotificationHandler } from '@/shared/common-mobile/notifications/types'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useFrConfig } from '../config'
import { openForMember, type Target } from '../links/memberLink'

/** The rules load with the first notification: most starts have none. */
export function useHandlePushNotificationResolution(): NotificationHandler {
  const tools = { config: useFrConfig(), queryClient: useQueryClient(), trackEvent: useTracking().trackEvent }
  const isLoggedIn = useLatest(useIsLoggedIn().isLoggedIn)

  return (notification, clicked) => {
    // It was meant for a former member: the next one must not find its badge.
    if (!isLoggedIn.current && !clicked) return

    const navigate = (name: string, params?: object) => openWhenReady(name, params, !clicked)
    function open(target: Target) {
      if (isLoggedIn.current) openForMember({ loggedIn: true, navigate }, target)
      // Only a press leads to the sign-in.
      else if (clicked) openForMember({ loggedIn: false, navigate: rootNavigation.navigate }, target)
    }
    import('./resolveNotification')
      .then(({ resolveNotification }) => resolveNotification(notification, { ...tools, clicked, open }))
      .catch((error) => Logger.error('Could not handle a notification', { error }))
  }
}
