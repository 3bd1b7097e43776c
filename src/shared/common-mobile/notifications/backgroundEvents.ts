import { onBackgroundPush } from '@/platform/backgroundPushes'
import type { NotificationEvent } from '@/platform/notifications'
import { Logger } from '@/foundation/logger'
import type { NotificationData } from './types'

type Listener = (event: NotificationEvent) => void

const listeners = new Set<Listener>()

export const isData = (data: unknown): data is NotificationData =>
  typeof data === 'object' && data !== null && !Array.isArray(data)

export function logBackgroundEvent({ type, id, data }: NotificationEvent) {
  // No more than this: the rest holds message texts and delivery tokens.
  const event = { type, id, name: isData(data) ? data.name : undefined }
  Logger.warn('🎶 Received background notification event', { eventType: type, event })
}

/** Called once, before anything is drawn. A push that finds no screen is only logged. */
export const receiveBackgroundPushes = () =>
  onBackgroundPush((event) => {
    logBackgroundEvent(event)
    listeners.forEach((listener) => listener(event))
  })

/** Returns the function that stops listening. */
export function listenToBackgroundPushes(listener: Listener) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
