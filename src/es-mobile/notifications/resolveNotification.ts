import type { QueryClient } from '@tanstack/react-query'
import type { NotificationData } from '@/shared/common-mobile/notifications/types'
import { isAwayFromTabs } from '@/shared/common-mobile/navigation/openLater'
import { Logger } from '@/foundation/logger'
import type { Target } from '../links/memberLink'
import { PUSHES } from './pushes'
import { redirectTarget } from './redirects'

/** Gives the screen to open. A mere delivery closes nothing that the member is filling in. */
export function resolveNotification(
  data: NotificationData,
  pressed: boolean,
  cache: QueryClient,
): Target | undefined {
  // The values may speak of the member's health.
  if (!data.name && data.receiver !== 'intercom_sdk')
    Logger.warn('Push notification received without name', { fields: Object.keys(data) })

  const push = Object.entries(PUSHES).find(([name]) => name === data.name)?.[1]
  // Also on a press: what is delivered while the app sleeps refreshes nothing.
  for (const key of push?.refreshes ?? []) void cache.invalidateQueries({ queryKey: [key] })
  if (!pressed) return isAwayFromTabs() ? undefined : push?.shows
  return push ? push.opens(data) : redirectTarget(data)
}
