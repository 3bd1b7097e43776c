import { useQueryClient, type QueryClient } from '@tanstack/react-query'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { openWhenReady } from '../navigation/openLater'
import { useIsLoggedIn } from '../session/LoginContext'
import type { NotificationData, NotificationHandler } from './types'

interface Rules {
  resolveNotification(
    data: NotificationData,
    pressed: boolean,
    cache: QueryClient,
  ): { name: string; params?: object } | undefined
}

/** Gives a country's `useNotificationHandler`. The rules load with the first notification: most starts have none. */
export function lazyNotificationHandler(loadRules: () => Promise<Rules>) {
  return function useNotificationHandler(): NotificationHandler {
    const cache = useQueryClient()
    const isLoggedIn = useLatest(useIsLoggedIn().isLoggedIn)

    return ({ data }, pressed) =>
      void loadRules()
        .then(({ resolveNotification }) => {
          // It was meant for a former member: nothing of it waits for the next one.
          if (!isLoggedIn.current) return
          const target = resolveNotification(data, pressed, cache)
          if (target) openWhenReady(target.name, target.params)
        })
        .catch((error) => Logger.error('Could not handle a notification', { error }))
  }
}
