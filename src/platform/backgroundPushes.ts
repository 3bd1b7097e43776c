import type { NotificationTaskPayload } from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { appState } from './appState'
import { dataOf, type NotificationEvent } from './notifications'

const TASK = 'push-in-background'

/** Android names the push in one place, Apple in none. */
type Payload = NotificationTaskPayload & { messageId?: string }

/**
 * Pushes that come while the app is out of sight, each once. For one of them the system may start the app without
 * a screen, so call this before anything is drawn. The kit itself reports what shows while the app is open.
 */
export function onBackgroundPush(listener: (event: NotificationEvent) => void) {
  defineTask<Payload>(TASK, async ({ data: push }) => {
    // Android also tells here of pressed buttons, and of what comes while the app is open.
    if (!push || 'actionIdentifier' in push || appState.current() === 'active') return
    listener({ type: 'delivered', id: push.messageId ?? '', data: dataOf(push.data) })
  })
  // The system remembers the task from then on. Without it, a push still shows.
  import('expo-notifications').then((Kit) => Kit.registerTaskAsync(TASK)).catch(() => {})
}
