import { useQueryClient } from '@tanstack/react-query'
import { openWhenReady } from '@/shared/common-mobile/navigation/openLater'
import type { NotificationHandler } from '@/shared/common-mobile/notifications/types'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'

/** The rules load with the first notification: most starts have none. */
export function useNotificationHandler(): NotificationHandler {
  const cache = useQueryClient()
  const isLoggedIn = useLatest(useIsLoggedIn().isLoggedIn)

  return ({ data }, pressed) =>
    void import('./resolveNotification')
      .then(({ resolveNotification }) => {
        // It was meant for a former member: nothing of it waits for the next one.
        if (!isLoggedIn.current) return
        const target = resolveNotification(data, pressed, cache)
        if (target) openWhenReady(target.name, target.params)
      })
      .catch((error) => Logger.error('Could not handle a notification', { error }))
}
