import type { QueryClient } from '@tanstack/react-query'
import type { NotificationData } from '@/shared/common-mobile/notifications/types'
import { Logger } from '@/foundation/logger'
import type { Target } from '../links/memberLink'
import { PUSHES } from './pushes'
import { redirectTarget } from './redirects'

/** Refreshes what the notification tells of, and gives the screen that it opens. */
export function resolveNotification(
  data: NotificationData,
  pressed: boolean,
  cache: QueryClient,
): Target | undefined {
  // The values may speak of the member's health.
  if (!data.name) Logger.warn('Push notification received without name', { fields: Object.keys(data) })

  const push = Object.entries(PUSHES).find(([name]) => name === data.name)?.[1]
  if (push?.refreshes) void cache.invalidateQueries({ queryKey: push.refreshes })
  if (!pressed) return undefined
  if (!push) return redirectTarget(data)
  // What it tells of stands there, though the member may have left "Home" at their documents.
  return push.opens?.(data) ?? { name: 'Home', params: { tab: 'careJournal' } }
}
