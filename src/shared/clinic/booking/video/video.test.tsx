import { act, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { KivoFrApps } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { appState, type AppStateStatus } from '@/platform/appState'
import { callPermissions } from '@/platform/callPermissions'
import { lockGate } from '@/platform/lockGate'
import { Publisher, Subscriber, type CallProps } from '@/platform/videoCall'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { ClinicConfigurationContext } from '../../ClinicConfiguration'
import { clinicFeatures } from '../../features'

// A call in which the professional is there at once.
jest.mock('@/platform/videoCall', () => {
  const { useEffect, useEffectEvent } = jest.requireActual('react')
  function Call({ onConnected, onStream, children }: CallProps) {
    const begin = useEffectEvent(() => {
      onConnected('own')
      onStream({ streamId: 'other', name: 'Doctor', hasAudio: true, hasVideo: true })
    })
    useEffect(() => begin(), [])
    return children
  }
  return { Call, Publisher: jest.fn(() => null), Subscriber: jest.fn(() => null) }
})

const server = withLocalServer()
const clinic = {
  app: KivoFrApps.KivoInsurance,
  urlScheme: 'kivomobile://',
  isOrientationEnabled: true,
  navigateToPrivacyPolicy() {},
}

const ClinicBooking = () => (
  <ClinicConfigurationContext value={clinic}>
    <Stack />
  </ClinicConfigurationContext>
)

/** The session begins in so many minutes, and the phone lends its camera and microphone. */
async function startBeforeSession(inMinutes: number) {
  jest.spyOn(callPermissions, 'check').mockResolvedValue('granted')
  server.signIn(101)
  await server.control('/clinic/bookings/s1/move', { inMinutes })
  const routes = {
    ClinicBooking: screenOf(ClinicBooking),
    Article: screenSaying('An article'),
    Film: screenSaying('A film'),
  }
  await renderApp(testApp([{ routes }, ...clinicFeatures], { locales: ['en-FR'] }))
  await screen.findByText('Dashboard')
}

afterEach(() => jest.useRealTimers())

test('whoever came too early isn’t told that their network failed once the session opens', async () => {
  jest.spyOn(Logger, 'error').mockImplementation(() => {})
  jest.spyOn(Logger, 'warn').mockImplementation(() => {})
  await startBeforeSession(6)

  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] })
  act(() => rootNavigation.navigate('ClinicMobileVideoSessionContainer', { sessionId: 's1' }))
  await screen.findByText('This session isn’t open')
  await act(() => jest.advanceTimersByTime(2 * 60_000))
  expect(screen.getByText('This session isn’t open')).toBeOnTheScreen()
})

test('the talk goes on while the member is in another app, but not for whoever then opens the locked one', async () => {
  let state: AppStateStatus = 'active'
  const listeners = new Set<(state: AppStateStatus) => void>()
  jest.spyOn(appState, 'current').mockImplementation(() => state)
  jest.spyOn(appState, 'onChange').mockImplementation((listener) => {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  })
  const become = (next: AppStateStatus, isLocked: boolean) =>
    act(async () => {
      state = next
      lockGate.setClosed(isLocked)
      listeners.forEach((listener) => listener(next))
    })
  const sent = () => {
    const { hasAudio, hasVideo } = jest.mocked(Publisher).mock.lastCall![0]
    return { hasAudio, hasVideo, isAudible: jest.mocked(Subscriber).mock.lastCall![0].isAudible }
  }

  await startBeforeSession(0)
  act(() => rootNavigation.navigate('ClinicMobileVideoSessionContainer', { sessionId: 's1' }))
  await waitFor(() => expect(Subscriber).toHaveBeenCalled())

  const all = { hasAudio: true, hasVideo: true, isAudible: true }
  expect(sent()).toEqual(all)
  await become('background', true)
  expect(sent()).toEqual({ ...all, hasVideo: false })
  await become('active', true)
  expect(sent()).toEqual({ hasAudio: false, hasVideo: false, isAudible: false })
  await become('active', false)
  expect(sent()).toEqual(all)
})

test('a talk below other pages goes on, and still falls silent behind the lock', async () => {
  await startBeforeSession(0)
  act(() => rootNavigation.navigate('ClinicMobileVideoSessionContainer', { sessionId: 's1' }))
  await waitFor(() => expect(Subscriber).toHaveBeenCalled())
  const hasAudio = () => jest.mocked(Publisher).mock.lastCall![0].hasAudio
  expect(hasAudio()).toBe(true)

  for (const page of ['Article', 'Film']) act(() => rootNavigation.navigate(page))
  await screen.findByText('A film')
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)))
  act(() => lockGate.setClosed(true))
  await waitFor(() => expect(hasAudio()).toBe(false))
  act(() => lockGate.setClosed(false))
})
