import type { NotificationData } from '@/shared/common-mobile/notifications/types'
import { Logger } from '@/foundation/logger'
import type { Target } from '../links/memberLink'
import { isBuilt } from '../typed'
import { PUSHES } from './pushes'
import { redirectTarget } from './redirects'

/** Gives the screen that a notification opens. */
export function resolveNotification(data: NotificationData, pressed: boolean): Target | undefined {
  // The values may speak of the member's health.
  if (!data.name && data.receiver !== 'intercom_sdk')
    Logger.warn('Push notification received without name', { fields: Object.keys(data) })

  const opens = Object.entries(PUSHES).find(([name]) => name === data.name)?.[1]
  if (!opens) return pressed ? redirectTarget(data) : undefined
  const target = opens(data)
  return isBuilt(target.name) ? target : undefined
}
