import { keyValueStore } from './keyValueStore'
import { dismissBanners, showBanner } from './notificationBanner.web'
import type { NotificationEvent, NotificationPermission, Notifications, Reminder } from './notifications'
import { startedWith } from './page.web'
import { localOrigin } from './settings'

const PERMISSION_KEY = 'browser:notificationPermission'
const TOKEN_KEY = 'browser:pushToken'
const REMINDERS_KEY = 'browser:reminders'
// Short requests with long pauses: one that stayed open would hold one of the page's few connections.
const COLLECT_EVERY_MS = 2000

const listeners = new Set<(event: NotificationEvent) => void>()
const emit = (event: NotificationEvent) => listeners.forEach((listener) => listener(event))

/** /app?notification=<its data as JSON> plays a start by a press. */
let launch = startedWith.notification
let timer: ReturnType<typeof setInterval> | undefined

type Arrival = Pick<Reminder, 'id' | 'title' | 'body'> & { data?: unknown }

const waitingReminders = (): Reminder[] => JSON.parse(keyValueStore.get(REMINDERS_KEY) ?? '[]')
const keepReminders = (reminders: Reminder[]) => keyValueStore.set(REMINDERS_KEY, JSON.stringify(reminders))

const withoutReminder = (id: string) => waitingReminders().filter((reminder) => reminder.id !== id)

/** A reminder that came due while the page was closed shows when it is opened again. */
function takeDueReminders() {
  const waiting = waitingReminders()
  const due = waiting.filter(({ at }) => at <= Date.now())
  if (due.length) keepReminders(waiting.filter((reminder) => !due.includes(reminder)))
  return due
}

async function collect(mayShow: () => boolean) {
  if (document.hidden) return
  await deliver(takeDueReminders(), mayShow)
  if (!navigator.onLine) return
  const response = await fetch(`${localOrigin}/local/notifications/collect`, { method: 'POST' })
  await deliver(await response.json(), mayShow)
}

async function deliver(arrivals: Arrival[], mayShow: () => boolean) {
  if ((await notifications.permission()) === 'blocked') return
  for (const { id, title, body, data } of arrivals) {
    if (mayShow()) showBanner(title, body, () => emit({ type: 'press', id, data }))
    emit({ type: 'delivered', id, data })
  }
}

// The page draws its notifications itself, so there is nobody to ask: a request is granted at once.
export const notifications: Notifications = {
  permission: async () => (keyValueStore.get(PERMISSION_KEY) ?? 'undetermined') as NotificationPermission,

  async requestPermission({ provisional }) {
    keyValueStore.set(PERMISSION_KEY, provisional ? 'provisional' : 'granted')
  },

  async pushToken() {
    const token = keyValueStore.get(TOKEN_KEY) ?? `browser-${Math.random().toString(36).slice(2)}`
    keyValueStore.set(TOKEN_KEY, token)
    return token
  },

  async giveUpPushToken() {
    const body = JSON.stringify({ token: keyValueStore.get(TOKEN_KEY) })
    await fetch(`${localOrigin}/local/push-tokens/give-up`, { method: 'POST', body })
    keyValueStore.remove(TOKEN_KEY)
  },

  onPushToken: async () => () => {}, // nothing renews a browser's token

  async onEvent(listener, mayShow) {
    // What can't be collected now stays on the server for the next round.
    if (!listeners.size) timer = setInterval(() => collect(mayShow).catch(() => {}), COLLECT_EVERY_MS)
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
      if (!listeners.size) clearInterval(timer)
    }
  },

  async takeLaunchPress() {
    const text = launch
    launch = null
    try {
      return text ? { type: 'press', id: 'launch', data: JSON.parse(text) } : undefined
    } catch {
      return undefined
    }
  },

  async schedule(reminder) {
    keepReminders([...withoutReminder(reminder.id), reminder])
  },

  isScheduled: async (id) => waitingReminders().some((reminder) => reminder.id === id),
  cancel: async (id) => keepReminders(withoutReminder(id)),
  cancelScheduled: async () => keyValueStore.remove(REMINDERS_KEY),
  clearBadge: async () => navigator.clearAppBadge?.(),
  dismissAll: async () => dismissBanners(),
  isBatteryOptimized: async () => false,
}
