// The journeys hold a call in a browser. Here the phones' kit and their permissions play their part.
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Linking, TurboModuleRegistry } from 'react-native'
import { diaryOf } from '@local-server/common/clinic/booking/diary'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { callPermissions } from '@/platform/callPermissions'
import { lockGate } from '@/platform/lockGate'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }

const view = (name: string) => screen.UNSAFE_getByType(name as never).props
const fire = (name: string, event: string, value?: object) =>
  act(() => view(name).eventHandlers[event](value))
const native: Record<string, (event: object) => void> = {}
const professional = { streamId: 'hers', name: 'expert:1', hasAudio: true, hasVideo: true }

beforeAll(() => {
  const emitter = (name: string) => (listener: (event: object) => void) => {
    native[name] = listener
    return { remove() {} }
  }
  const kit = new Proxy({}, { get: (_kit, name: string) => emitter(name) })
  const others = TurboModuleRegistry.getEnforcing
  jest
    .spyOn(TurboModuleRegistry, 'getEnforcing')
    .mockImplementation((name) => (name === 'OpentokReactNative' ? kit : others(name)))
})

async function connect() {
  await waitFor(() => view('OTSession'), slowly)
  expect(screen.getByRole('switch', { name: 'Camera' })).toBeDisabled()
  fire('OTSession', 'sessionConnected', { connection: { connectionId: 'c1' } })
}

async function join(camera: 'granted' | 'blocked' = 'granted') {
  jest
    .spyOn(callPermissions, 'check')
    .mockImplementation(async (name) => (name === 'camera' ? camera : 'granted'))
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('ClinicMobileVideoSessionContainer', { sessionId: 's1' }))
  await connect()
}

test('the call keeps its line and token, is silent behind the lock, and stays muted on a new line', async () => {
  await join()
  const { token, sessionId } = view('OTSession')
  expect(sessionId).toBe('ot1')
  diaryOf(server.world).sessions.find(({ id }) => id === 's1')!.opentokSessionId = 'ot9'
  await act(() => queryClient.invalidateQueries())
  expect(view('OTSession')).toMatchObject({ token, sessionId })

  fire('OTSession', 'streamCreated', professional)
  act(() => lockGate.setClosed(true))
  expect(view('OTPublisher').properties).toMatchObject({
    name: 'member:c1',
    publishAudio: false,
    publishVideo: false,
  })
  expect(view('OTSubscriber').streamProperties.hers.subscribeToAudio).toBe(false)
  act(() => lockGate.setClosed(false))
  expect(view('OTPublisher').properties).toMatchObject({ publishAudio: true, publishVideo: true })

  fireEvent.press(screen.getByRole('switch', { name: 'Microphone' }))
  act(() => native.onSessionError?.({ code: '1022' }))
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }))
  await connect()
  expect(view('OTSession').sessionId).toBe('ot9')
  expect(view('OTPublisher').properties).toMatchObject({ publishAudio: false, publishVideo: true })
})

test('the professional is whoever is no member, and is waited for ten minutes after leaving', async () => {
  await join()
  fire('OTSession', 'streamCreated', { ...professional, streamId: 'mine', name: 'member:c0' })
  expect(screen.getByText(/^Your session starts at \d\d:\d\d$/)).toBeTruthy()

  fire('OTSession', 'streamCreated', professional)
  act(() =>
    native.onStreamPropertyChanged?.({ stream: professional, changedProperty: 'hasAudio', newValue: false }),
  )
  expect(screen.getByLabelText('Salomé Vidal has muted their microphone')).toBeTruthy()

  fire('OTSubscriber', 'disconnected')
  for (const audioPacketsReceived of [70, 70])
    fire('OTSubscriber', 'audioNetworkStats', { audioPacketsReceived })
  expect(screen.getByText(/has dropped/)).toBeTruthy()
  fire('OTSubscriber', 'audioNetworkStats', { jsonStats: '{"audioPacketsReceived":90}' })
  expect(screen.queryByText(/has dropped/)).toBeNull()

  fire('OTSession', 'streamCreated', { ...professional, streamId: 'anew' })
  expect(view('OTSubscriber').streamProperties).toHaveProperty('anew')
  fire('OTSession', 'streamDestroyed', professional)

  const timers = jest.spyOn(globalThis, 'setTimeout')
  fire('OTSession', 'streamDestroyed', { streamId: 'anew' })
  expect(screen.getByText('Salomé Vidal has left the call')).toBeTruthy()
  const [giveUp] = timers.mock.calls.find(([, delay]) => delay === 600_000) ?? []
  timers.mockRestore()
  act(() => giveUp?.())
  expect(screen.getAllByText('How was your session with Salomé?')).not.toHaveLength(0)
})

test('whoever waits in vain is told not to cancel, which would cost them the session', async () => {
  await server.control('/clinic/bookings/s1/move', { inMinutes: -20 })
  await join()
  expect(screen.getByText(/If nobody comes, don’t cancel/)).toBeTruthy()
  act(() => rootNavigation.navigate('UpcomingSession', { sessionId: 's1' }))
  expect(await screen.findByText(/^Nobody came\?/, {}, slowly)).toBeTruthy()
})

test('a blocked camera is never opened, and its button leads to the settings', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue()
  jest.spyOn(callPermissions, 'request').mockResolvedValue('blocked')
  await join('blocked')
  expect(view('OTPublisher').properties).toMatchObject({
    videoTrack: false,
    publishVideo: false,
    publishAudio: true,
  })
  expect(openSettings).not.toHaveBeenCalled()
  await act(async () => fireEvent.press(screen.getByRole('switch', { name: 'Camera' })))
  expect(openSettings).toHaveBeenCalledTimes(1)
})
