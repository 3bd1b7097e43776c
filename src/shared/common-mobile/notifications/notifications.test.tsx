import { act, renderHook, screen, waitFor } from '@testing-library/react-native'
import { dismissAllNotificationsAsync, setBadgeCountAsync } from 'expo-notifications'
import { Linking } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { lockGate } from '@/platform/lockGate'
import { notifications } from '@/platform/notifications'
import { supportChat } from '@/platform/supportChat'
import { addLogSink } from '@/foundation/logger'
import { forgetMember } from '@/foundation/signOut'
import { common } from '../feature'
import { openWhenReady, useOpenWaiting } from '../navigation/openLater'
import { rootNavigation } from '../navigation/rootNavigation'
import { Tabs } from '../navigation/Tabs'
import { TrackingProvider } from '../tracking/TrackingProvider'
import { initIntercomUser } from '../support-chat/intercomUser'
import { receiveBackgroundPushes } from './backgroundEvents'
import { lazyNotificationHandler } from './lazyNotificationHandler'
import type { NotificationHandler } from './types'
import {
  useNotificationPermission,
  useRequestNotificationPermissionOnMount,
} from './useNotificationPermission'
import { useSetupNotifeeNotificationListener } from './useSetupNotifeeNotificationListener'
import { useSyncPushNotificationToken } from './useSyncPushNotificationToken'
import { useSyncPushNotificationTokenBase } from './useSyncPushNotificationTokenBase'

const local = withLocalServer()
const { phone } = jest.requireMock<typeof import('@test/notificationKit')>('expo-notifications')

const handler = jest.fn<void, Parameters<NotificationHandler>>(({ data }, pressed) => {
  if (pressed && data.redirect_screen) openWhenReady(data.redirect_screen)
})
const app = testApp([{ routes: { Claim: screenSaying('Claim') } }], {
  useNotificationHandler: () => (notification, pressed) => handler(notification, pressed),
})

const settle = () => act(async () => {})

beforeEach(() => {
  jest.clearAllMocks()
  Object.assign(phone, { status: 'undetermined', answer: 'granted', lastResponse: null })
})

test('the press that started the app opens its screen once the dashboard stands, and only once', async () => {
  phone.press({ redirect_screen: 'Claim' })
  local.signIn(101)
  const first = await renderApp(app)
  await screen.findByText('Claim')
  expect(setBadgeCountAsync).toHaveBeenCalledWith(0)

  first.unmount()
  await renderApp(app)
  await screen.findByText('Dashboard')
  await settle()
  expect(handler).toHaveBeenCalledTimes(1)
})

test.each(['Dashboard', 'Landing'])(
  'on the %s, presses and deliveries with data reach the handler',
  async (first) => {
    if (first === 'Dashboard') local.signIn(101)
    await renderApp(app)
    await screen.findByText(first)
    await settle()
    phone.deliver({ name: 'paid' })
    phone.press({ name: 'reminder', local: 'true' })
    phone.press({ name: 'paid' }, 'dismiss')
    phone.press(undefined)
    phone.deliver({})
    expect(handler.mock.calls).toEqual([
      [{ type: 'push', data: { name: 'paid' } }, false],
      [{ type: 'local', data: { name: 'reminder', local: 'true' } }, true],
    ])
  },
)

test('a press that leads to a tab opens it at once, whatever lies above the tabs', async () => {
  function Dashboard() {
    useOpenWaiting()
    return <Tabs tabs={{ Home: { label: 'Home', icon: 'Heart' }, Cards: { label: 'Cards', icon: 'Card' } }} />
  }
  const inTabs = { load: screenSaying('A tab'), in: 'Dashboard' }
  const routes = { Dashboard: screenOf(Dashboard), Home: inTabs, Cards: inTabs, Claim: screenSaying('Claim') }
  const rules = { resolveNotification: ({ name = '' }) => ({ name }) }
  local.signIn(101)
  const useNotificationHandler = lazyNotificationHandler(async () => rules)
  await renderApp(testApp([], { features: [common, { routes }], useNotificationHandler }))
  await screen.findByText('A tab')
  act(() => rootNavigation.navigate('Claim'))
  await settle()
  phone.press({ name: 'Cards' })
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('Cards'))
})

test('what a notification says stays out of the log, and leaves the screen at sign-out', async () => {
  const logged = jest.fn()
  const stop = addLogSink(logged)
  renderHook(() => useSetupNotifeeNotificationListener(handler))
  await settle()
  jest.spyOn(appState, 'current').mockReturnValueOnce('background')
  phone.press({ name: 'answer', body: 'Your rash' })
  stop()
  expect(logged.mock.calls[0][2].event).toEqual({ type: 'press', id: expect.any(String), name: 'answer' })

  forgetMember()
  await waitFor(() => expect(dismissAllNotificationsAsync).toHaveBeenCalled())
})

test('a push that comes while the app sleeps is logged by its name, and reaches the open app only with data', async () => {
  const logged = jest.fn()
  const stop = addLogSink(logged)
  jest.spyOn(appState, 'current').mockReturnValue('background')
  receiveBackgroundPushes()
  const data = { name: 'answer', body: 'Your rash' }
  await phone.deliverAsleep({ data }) // the system started the app without a screen

  const { unmount } = renderHook(() => useSetupNotifeeNotificationListener(handler))
  await phone.deliverAsleep({ data, messageId: 'push' })
  await phone.deliverAsleep({ data: { dataString: null }, aps: { alert: 'Your rash' } })
  await phone.deliverAsleep({ actionIdentifier: 'dismiss', notification: {} })
  unmount()
  await phone.deliverAsleep({ data })
  stop()
  jest.mocked(appState.current).mockRestore()

  expect(handler.mock.calls).toEqual([[{ type: 'push', data }, false]])
  expect(logged).toHaveBeenCalledTimes(4)
  expect(JSON.stringify(logged.mock.calls)).not.toContain('rash')
})

test.each([
  [async () => true, { battery_optimization_enabled: 'true', power_manager_info: expect.any(Object) }],
  [() => Promise.reject(new Error('no')), { battery_optimization_enabled: 'unknown' }],
])('Android reports its battery saving (%#)', async (answer, properties) => {
  const os = jest.replaceProperty(device, 'os', 'android')
  jest.spyOn(notifications, 'isBatteryOptimized').mockImplementationOnce(answer)
  const tracked = jest.fn()
  renderHook(() => useSetupNotifeeNotificationListener(handler), {
    wrapper: ({ children }) => <TrackingProvider dispatch={tracked}>{children}</TrackingProvider>,
  })
  await settle()
  os.restore()
  expect(tracked.mock.calls).toEqual([[{ name: 'battery_optimization_status_reported', properties }]])
})

test('a quiet permission can still be asked in full; a refusal leads to the settings only when wanted', async () => {
  const { result } = renderHook(() => {
    useRequestNotificationPermissionOnMount({ onlyProvisional: true })
    return useNotificationPermission()
  })
  await settle()
  expect(result.current).toMatchObject({
    hasNotificationPermission: true,
    canRequestNotificationPermission: true,
  })

  phone.answer = 'denied'
  await act(() => result.current.requestNotificationPermission({ canOpenSettings: true }))
  await act(() => result.current.requestNotificationPermission())
  expect(result.current).toMatchObject({
    hasNotificationPermission: false,
    canRequestNotificationPermission: false,
  })
  expect(Linking.openSettings).not.toHaveBeenCalled()

  await act(() => result.current.requestNotificationPermission({ canOpenSettings: true }))
  expect(Linking.openSettings).toHaveBeenCalledTimes(1)

  // Android calls a question blocked that was only dismissed.
  phone.answer = 'granted'
  await act(() => result.current.requestNotificationPermission({ canOpenSettings: true }))
  expect(result.current.notificationPermission).toBe('granted')
  expect(Linking.openSettings).toHaveBeenCalledTimes(1)
})

test.each([
  ['is asked once the lock has gone', false, 'granted'],
  ['is not asked of a member who signs out at the lock', true, 'undetermined'],
])('the permission %s', async (_, signsOut, status) => {
  lockGate.setClosed(true)
  const { unmount } = renderHook(() => useRequestNotificationPermissionOnMount())
  await settle()
  const behindLock = phone.status
  if (signsOut) unmount()
  await act(async () => lockGate.setClosed(false))
  expect([behindLock, phone.status]).toEqual(['undetermined', status])
})

test('the token is registered when wanted, after a failure, and whenever it or the permission changes', async () => {
  const onReturn = jest.spyOn(appState, 'onReturn')
  const comeBack = () => act(async () => onReturn.mock.calls.forEach(([listener]) => listener(0)))
  const register = jest.fn().mockRejectedValueOnce(new Error('offline'))
  const { rerender } = renderHook(
    (isWanted: boolean) =>
      useSyncPushNotificationTokenBase(isWanted ? (...facts) => register(...facts) : undefined),
    { initialProps: false },
  )
  await settle()
  rerender(true)
  await settle()
  await comeBack()
  rerender(true)
  await comeBack()
  phone.status = 'granted'
  await comeBack()
  act(() => phone.renewToken('new-token'))
  expect(register.mock.calls).toEqual([
    ['phone-token', false],
    ['phone-token', false],
    ['phone-token', true],
    ['new-token', true],
  ])
})

test('the support’s messenger hears of the token, whichever of it and the log-in comes last', async () => {
  const setPushToken = jest.spyOn(supportChat, 'setPushToken')
  jest.spyOn(supportChat, 'logIn').mockResolvedValue(true)
  const Dashboard = screenOf(() => void useSyncPushNotificationToken())
  local.signIn(101)
  const country = testApp([], { features: [common, { routes: { Dashboard } }] })
  await initIntercomUser(country, 101, 'hash')
  expect(setPushToken).not.toHaveBeenCalled()
  await renderApp(country)
  await waitFor(() => expect(setPushToken.mock.calls).toEqual([['phone-token']]))
  await initIntercomUser(country, 101, 'hash')
  expect(setPushToken).toHaveBeenCalledTimes(2)
})
