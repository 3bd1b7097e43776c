import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import * as kit from 'expo-local-authentication'
import { useEffect } from 'react'
import { Alert, AppState, Text, type AppStateStatus } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { Modal, Sheet, showToast } from '@/design-system'
import { appLockSettings } from '@/fr-mobile/appLockSettings'
import { alerts } from '@/platform/alerts'
import { biometrics } from '@/platform/biometrics'
import { device } from '@/platform/device'
import { lockGate } from '@/platform/lockGate'
import { pickers } from '@/platform/pickers'
import { privacyCover } from '@/platform/privacyCover'
import { secureStorage } from '@/platform/secureStorage'
import { storage } from '@/foundation/storage'
import { usePickers } from '../papers/choosing/usePickers'
import { useIsLoggedIn } from '../session/LoginContext'
import { appLock } from './feature'
import { PinCodeKeyboard } from './keypad/PinCodeKeyboard'
import { PinCodeLockScreenWrapper } from './PinCodeLockScreenWrapper'
import { pinCodeReducer, pinCodeShape, type PinCodeState } from './pinCodeSlice'

const server = withLocalServer()
const keychain = jest.requireMock<{ kept: Map<string, string> }>('expo-secure-store').kept
const { leaveApp } = jest.requireMock<{ leaveApp(): void }>('@/platform/privacyCover')
const withCode = { userId: 101, hasPinCode: true, hasMigrated: true }

afterEach(() => jest.restoreAllMocks())

let tools: ReturnType<typeof usePickers> & ReturnType<typeof useIsLoggedIn>

function Tools() {
  const latest = { ...usePickers(), ...useIsLoggedIn() }
  useEffect(() => void (tools = latest))
  return null
}

async function start(pinCode: Partial<PinCodeState>, preferences: object = {}) {
  const { store } = testApp()
  storage.setObject(store.key, {
    version: 0,
    state: { pinCode, preferences: { env: 'prod', ...preferences } },
  })
  server.signIn(101)
  await renderApp(
    testApp([appLock], {
      store: {
        ...store,
        reducers: { ...store.reducers, pinCode: pinCodeReducer },
        saved: { ...store.saved, pinCode: pinCodeShape },
        reducersIgnoringStoreReset: ['preferences', 'pinCode'],
      },
      Provider: ({ children }) => (
        <PinCodeLockScreenWrapper settings={appLockSettings}>
          {children}
          <Tools />
        </PinCodeLockScreenWrapper>
      ),
    }),
  )
}

const saved = () => storage.getObject<{ state: { pinCode: PinCodeState } }>('testRoot')?.state.pinCode
const press = (...names: string[]) =>
  names.forEach((name) => fireEvent.press(screen.getByRole('button', { name })))

async function unlock() {
  await screen.findByText(/Camille/)
  press(...'0742')
  await screen.findByText('Dashboard')
}

async function startUnlocked() {
  keychain.set('appLockPinCode', '0742')
  await start(withCode)
  await unlock()
}

describe('what earlier versions left', () => {
  test('a member’s own secret moves with the biometrics choice, and locks from the next departure', async () => {
    keychain.set('pinCodeKey101', '0742')
    await start({}, { useBiometricAuth: true })
    await waitFor(() => expect([...keychain]).toEqual([['appLockPinCode', '0742']]))
    expect(saved()).toMatchObject({ ...withCode, isBiometricsEnabled: true, isAppLocked: false })
    act(leaveApp)
    await unlock()
  })

  test('it stays while the new one can’t be written', async () => {
    keychain.set('pinCodeKey101', '0742')
    jest.spyOn(console, 'warn').mockImplementation()
    const write = jest.spyOn(secureStorage, 'set').mockRejectedValue(new Error('full'))
    await start({})
    await waitFor(() => expect(write).toHaveBeenCalled())
    expect(keychain.get('pinCodeKey101')).toBe('0742')
    expect(saved()).toMatchObject({ hasPinCode: false, hasMigrated: false })
  })

  test('a code in clear locks at once, and leaves the snapshot', async () => {
    await start({ userId: 101, code: '0742' })
    expect(screen.queryByText('Dashboard')).toBeNull()
    await unlock()
    expect(storage.getString('testRoot')).not.toContain('0742')
  })

  test('the code of an earlier installation is deleted', async () => {
    keychain.set('appLockPinCode', '0742')
    await start({ isAppLocked: true })
    await waitFor(() => expect(keychain.size).toBe(0))
    expect(screen.getByText('Dashboard')).toBeOnTheScreen()
  })
})

test.each([
  ['android', 'while it is open', false],
  ['android', 'after it was cancelled', true],
  ['ios', 'while it is open', true],
] as const)('on %s, leaving a picker’s screen %s locks: %s', async (os, moment, locks) => {
  await startUnlocked()
  jest.replaceProperty(device, 'os', os)
  let cancel = () => {}
  jest.spyOn(pickers, 'photo').mockReturnValue(new Promise((resolve) => (cancel = () => resolve(undefined))))
  act(() => void tools.pickPhoto(() => {}))
  if (moment === 'after it was cancelled') await act(async () => cancel())
  act(leaveApp)
  expect(lockGate.isClosed()).toBe(locks)
  act(leaveApp)
  await screen.findByText(/Camille/)
})

test.each([
  ['a minute', 1, 1, false],
  ['ten minutes', 10, 10, true],
  ['ten minutes of sleep', 10, 0, true],
  ['ten minutes, with the phone’s clock set back', 0, 10, true],
])('android: after %s away from a picker’s screen, the app is locked: %4$s', async (_, date, time, locks) => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  await startUnlocked()
  jest.replaceProperty(device, 'os', 'android')
  jest.spyOn(pickers, 'photo').mockReturnValue(new Promise(() => {}))
  act(() => void tools.pickPhoto(() => {}))
  const go = (state: AppStateStatus) =>
    act(() => listen.mock.calls.forEach(([event, listener]) => event === 'change' && listener(state)))
  act(leaveApp)
  go('background')
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + date * 60_000)
  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + time * 60_000)
  go('active')
  expect(lockGate.isClosed()).toBe(locks)

  if (locks) return
  // Long in an activity of our own, for which nobody leaves the app.
  go('background')
  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 3_600_000)
  go('active')
  expect(lockGate.isClosed()).toBe(false)
})

test('what waited behind the lock for one member never opens for the next', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation()
  await startUnlocked()
  act(leaveApp)
  alerts.show({ title: 'Your cover', buttons: [] })
  await act(async () => tools.signOut())
  await screen.findByText('Landing')
  expect(lockGate.isClosed()).toBe(false)
  expect(alert).not.toHaveBeenCalled()
})

test('a sign-in that ends behind the lock is followed by an open app, with the code kept', async () => {
  await startUnlocked()
  await act(async () => leaveApp())
  await act(async () => tools.signOut())
  await screen.findByText('Landing')
  expect(privacyCover.setEnabled).toHaveBeenLastCalledWith(false)
  await act(async () => {
    server.signIn(101)
    tools.setIsLoggedIn(true)
  })
  await screen.findByText('Dashboard')
  expect(privacyCover.setEnabled).toHaveBeenLastCalledWith(true)
  expect(keychain.get('appLockPinCode')).toBe('0742')
})

test('toasts and alerts wait for the code', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation()
  await startUnlocked()
  act(leaveApp)
  act(() => showToast({ message: 'Sent' }))
  alerts.show({ title: 'Update', buttons: [] })
  expect(screen.queryByText('Sent', { includeHiddenElements: true })).toBeNull()
  expect(alert).not.toHaveBeenCalled()
  await unlock()
  expect(screen.getByText('Sent')).toBeOnTheScreen()
  expect(alert).toHaveBeenCalledTimes(1)
})

test.each([
  ['sheet', Sheet],
  ['modal', Modal],
])('an open %s keeps its content below the lock, and a new one waits', (_, Layer) => {
  const sheets = (second: boolean) => (
    <>
      <Layer visible>
        <Text>First</Text>
      </Layer>
      <Layer visible={second}>
        <Text>Second</Text>
      </Layer>
    </>
  )
  const drawn = () => screen.queryAllByText(/First|Second/, { includeHiddenElements: true })
  render(sheets(false))
  act(() => lockGate.setClosed(true))
  screen.rerender(sheets(true))
  expect(drawn()).toHaveLength(1)
  act(() => lockGate.setClosed(false))
  expect(drawn()).toHaveLength(2)
})

test('the keypad ignores a fifth digit, and never reports a code that was corrected', async () => {
  const onPinCodeSet = jest.fn()
  render(<PinCodeKeyboard onPinCodeSet={onPinCodeSet} />)
  press(...'07419')
  fireEvent.press(screen.getAllByRole('button').at(-1)!)
  press('2')
  await waitFor(() => expect(onPinCodeSet).toHaveBeenCalled())
  expect(onPinCodeSet.mock.calls).toEqual([['0742']])
})

const { FACIAL_RECOGNITION, FINGERPRINT, IRIS } = kit.AuthenticationType
test.each([
  [[FACIAL_RECOGNITION], true, 'facial-recognition'],
  [[FINGERPRINT], true, 'fingerprint'],
  [[FINGERPRINT, FACIAL_RECOGNITION], true, 'generic-biometrics'],
  [[IRIS], true, 'generic-biometrics'],
  [[FINGERPRINT], false, undefined],
  [[], true, undefined],
])('the sensors %j (enrolled: %s) are called %s', async (types, isEnrolled, expected) => {
  jest.mocked(kit.supportedAuthenticationTypesAsync).mockResolvedValue(types)
  jest.mocked(kit.isEnrolledAsync).mockResolvedValue(isEnrolled)
  expect(await biometrics.availableType()).toBe(expected)
})
