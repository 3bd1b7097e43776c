import type { Notification, NotificationPermissionsStatus, NotificationResponse } from 'expo-notifications'
import { Platform } from 'react-native'

/** "provisional": iOS delivers quietly, and the member can still be asked. "blocked": the system no longer asks. */
export type NotificationPermission = 'undetermined' | 'provisional' | 'granted' | 'denied' | 'blocked'

export interface NotificationEvent {
  type: 'press' | 'delivered'
  id: string
  data?: unknown
}

/** A notification that the phone shows by itself, once. */
export interface Reminder {
  /** It takes the place of a waiting reminder with the same id. */
  id: string
  /** In milliseconds since the epoch. */
  at: number
  title: string
  body: string
  data: Record<string, string>
  /** Android's, which members see in their settings. It is made on first use. */
  channel: { id: string; name: string }
}

type Stop = () => void

export interface Notifications {
  permission(): Promise<NotificationPermission>
  /** Settles once the member has answered. A provisional request shows no question. */
  requestPermission(options: { provisional: boolean }): Promise<void>
  pushToken(): Promise<string>
  /** No push reaches the present token any more. It may need the network. */
  giveUpPushToken(): Promise<void>
  onPushToken(listener: (token: string) => void): Promise<Stop>
  /** Presses and deliveries, of pushes and of local notifications alike. `mayShow` is asked at each delivery. */
  onEvent(listener: (event: NotificationEvent) => void, mayShow: () => boolean): Promise<Stop>
  /** The press that started the app, or that came while nobody listened. It is given once. */
  takeLaunchPress(): Promise<NotificationEvent | undefined>
  schedule(reminder: Reminder): Promise<void>
  /** Whether this reminder is still waiting. */
  isScheduled(id: string): Promise<boolean>
  /** Drops this one, if it is still waiting. */
  cancel(id: string): Promise<void>
  /** Drops every reminder that is still waiting. */
  cancelScheduled(): Promise<void>
  clearBadge(): Promise<unknown>
  /** Takes what is shown off the screen. */
  dismissAll(): Promise<void>
  /** Android only: a phone that saves its battery may hold notifications back. */
  isBatteryOptimized(): Promise<boolean>
}

const kit = () => import('expo-notifications')

/** Android shows a push in the channel that app.config.js names, and else in one called "Miscellaneous". */
async function kitWithChannel() {
  const Kit = await kit()
  if (Platform.OS === 'android')
    await Kit.setNotificationChannelAsync('default', { name: 'Kivo', importance: Kit.AndroidImportance.HIGH })
  return Kit
}

const IOS_PROVISIONAL = 3

function toPermission({
  status,
  granted,
  canAskAgain,
  ios,
}: NotificationPermissionsStatus): NotificationPermission {
  if (ios?.status === IOS_PROVISIONAL) return 'provisional'
  if (granted) return 'granted'
  if (!canAskAgain) return 'blocked'
  return status === 'undetermined' ? 'undetermined' : 'denied'
}

/** What a push carries for us, without what Apple and the kit add to it. */
export function dataOf(payload: Record<string, unknown> | null | undefined) {
  const { aps: _aps, dataString: _text, ...data } = payload ?? {}
  return Object.keys(data).length ? data : undefined
}

function toEvent(type: NotificationEvent['type'], { request }: Notification): NotificationEvent {
  const { identifier, content, trigger } = request
  // The kit fills `data` only for pushes in its own format: those of our server keep theirs in the trigger.
  const push = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined
  const data = dataOf(content.data) ?? dataOf(push?.remoteMessage?.data) ?? dataOf(push?.payload)
  return { type, id: identifier, data }
}

let lastPress: string | undefined

/** At a cold start the kit can report one press both ways: as an event and as its last response. */
function toPress(Kit: Awaited<ReturnType<typeof kit>>, response: NotificationResponse | null) {
  if (!response) return undefined
  Kit.clearLastNotificationResponse()
  const { notification, actionIdentifier } = response
  const press = `${notification.request.identifier} ${notification.date}`
  if (actionIdentifier !== Kit.DEFAULT_ACTION_IDENTIFIER || press === lastPress) return undefined
  lastPress = press
  return toEvent('press', notification)
}

export const notifications: Notifications = {
  permission: async () => toPermission(await (await kit()).getPermissionsAsync()),

  async requestPermission({ provisional }) {
    // Android has no quiet permission: it would put its question.
    if (provisional && Platform.OS === 'android') return
    const ios = { allowAlert: true, allowBadge: true, allowSound: true, allowProvisional: provisional }
    await (await kitWithChannel()).requestPermissionsAsync({ ios, android: {} })
  },

  pushToken: async () => String((await (await kitWithChannel()).getDevicePushTokenAsync()).data),

  giveUpPushToken: async () => (await kit()).unregisterForNotificationsAsync(),

  async onPushToken(listener) {
    const subscription = (await kit()).addPushTokenListener(({ data }) => listener(String(data)))
    return () => subscription.remove()
  },

  async onEvent(listener, mayShow) {
    const Kit = await kit()
    // Without this, nothing shows while the app is open.
    Kit.setNotificationHandler({
      async handleNotification() {
        const shows = mayShow()
        return {
          shouldShowBanner: shows,
          shouldShowList: shows,
          shouldPlaySound: shows,
          shouldSetBadge: false,
        }
      },
    })
    const subscriptions = [
      Kit.addNotificationReceivedListener((notification) => listener(toEvent('delivered', notification))),
      Kit.addNotificationResponseReceivedListener((response) => {
        const press = toPress(Kit, response)
        if (press) listener(press)
      }),
    ]
    return () => subscriptions.forEach((subscription) => subscription.remove())
  },

  takeLaunchPress: () => kit().then((Kit) => toPress(Kit, Kit.getLastNotificationResponse())),

  async schedule({ id, at, channel, ...content }) {
    const Kit = await kit()
    if (Platform.OS === 'android' && !(await Kit.getNotificationChannelAsync(channel.id))) {
      await Kit.setNotificationChannelAsync(channel.id, {
        name: channel.name,
        importance: Kit.AndroidImportance.HIGH,
      })
    }
    const trigger = { type: Kit.SchedulableTriggerInputTypes.DATE, date: at, channelId: channel.id } as const
    await Kit.scheduleNotificationAsync({ identifier: id, content, trigger })
  },

  async isScheduled(id) {
    const waiting = await (await kit()).getAllScheduledNotificationsAsync()
    return waiting.some(({ identifier }) => identifier === id)
  },

  cancel: async (id) => (await kit()).cancelScheduledNotificationAsync(id),
  cancelScheduled: async () => (await kit()).cancelAllScheduledNotificationsAsync(),
  // On Android the badge counts what is shown, and the kit would take that off the screen, unread.
  clearBadge: async () => Platform.OS === 'ios' && (await kit()).setBadgeCountAsync(0),
  dismissAll: async () => (await kit()).dismissAllNotificationsAsync(),
  isBatteryOptimized: async () => (await import('expo-battery')).isBatteryOptimizationEnabledAsync(),
}
