// Stands in for expo-notifications. Tests play the phone through `phone`.
const listeners = { delivered: new Set(), response: new Set(), token: new Set() }
const listen = (kind) => (listener) => {
  listeners[kind].add(listener)
  return { remove: () => listeners[kind].delete(listener) }
}
const emit = (kind, event) => listeners[kind].forEach((listener) => listener(event))

let count = 0
const pushOf = (payload) => ({
  date: 0,
  request: { identifier: `push-${++count}`, content: {}, trigger: { type: 'push', payload } },
})

/** What the app leaves with expo-task-manager. */
let task

const phone = {
  status: 'undetermined',
  /** What the member says when asked. */
  answer: 'granted',
  lastResponse: null,
  /** The reminders that wait, by id. */
  scheduled: new Map(),
  /** Whether a push that came now would show while the app is open. */
  wouldShow: async () => false,
  deliver: (data) => emit('delivered', pushOf(data)),
  press(data, actionIdentifier = 'default') {
    const response = { actionIdentifier, notification: pushOf(data) }
    phone.lastResponse = response
    emit('response', response)
  },
  /** A push that comes while the app is out of sight. */
  deliverAsleep: (push) => task({ data: push }),
  renewToken: (data) => emit('token', { data }),
}

module.exports = {
  phone,
  defineTask: (_, executor) => (task = executor),
  registerTaskAsync: async () => null,
  DEFAULT_ACTION_IDENTIFIER: 'default',
  AndroidImportance: { HIGH: 6 },
  setNotificationChannelAsync: jest.fn(async () => {}),
  getNotificationChannelAsync: async () => null,
  SchedulableTriggerInputTypes: { DATE: 'date' },
  scheduleNotificationAsync: async (request) => void phone.scheduled.set(request.identifier, request),
  getAllScheduledNotificationsAsync: async () => [...phone.scheduled.values()],
  cancelScheduledNotificationAsync: async (id) => void phone.scheduled.delete(id),
  cancelAllScheduledNotificationsAsync: async () => phone.scheduled.clear(),
  getPermissionsAsync: async () => ({
    status: phone.status,
    granted: phone.status === 'granted',
    canAskAgain: phone.status !== 'denied',
    ios: { status: phone.status === 'provisional' ? 3 : 0 },
  }),
  requestPermissionsAsync: async ({ ios }) =>
    (phone.status = ios.allowProvisional ? 'provisional' : phone.answer),
  getDevicePushTokenAsync: async () => ({ data: 'phone-token' }),
  unregisterForNotificationsAsync: jest.fn(async () => {}),
  addPushTokenListener: listen('token'),
  addNotificationReceivedListener: listen('delivered'),
  addNotificationResponseReceivedListener: listen('response'),
  getLastNotificationResponse: () => phone.lastResponse,
  clearLastNotificationResponse: () => (phone.lastResponse = null),
  setNotificationHandler: ({ handleNotification }) =>
    (phone.wouldShow = async () => (await handleNotification()).shouldShowBanner),
  setBadgeCountAsync: jest.fn(async () => true),
  dismissAllNotificationsAsync: jest.fn(async () => {}),
}
