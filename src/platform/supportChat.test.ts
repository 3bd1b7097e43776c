/*
 * Runs the real support chat and lock gate against a mocked messenger kit and privacy cover. The
 * mocked kit keeps its one member in `mockMember`, and its log-in throws while that is set, so
 * logging in over somebody else fails the test. `mockListen` catches the listener that the chat
 * registers on Android, which lets the first test report opened activities itself.
 */
import { waitFor } from '@testing-library/react-native'

let mockMember: string | undefined
const mockKit = {
  initialize: jest.fn(),
  isUserLoggedIn: async () => true,
  fetchLoggedInUserAttributes: async () => ({ userId: mockMember }),
  // As Android's does.
  loginUserWithUserAttributes: jest.fn(async ({ userId }) => {
    if (mockMember) throw new Error('We already have a registered user')
    mockMember = userId
  }),
  logout: jest.fn(async () => void (mockMember = undefined)),
  setUserHash: jest.fn(),
  hideIntercom: jest.fn(),
  presentSpace: jest.fn(),
}
// Jest lifts this call above the imports, so the factory may only use outer variables whose names
// begin with `mock`.
jest.mock('@intercom/intercom-react-native', () => ({
  __esModule: true,
  default: mockKit,
  IntercomEvents: { IntercomWindowDidShow: 'messenger shown' },
  Space: { messages: 'MESSAGES' },
}))
const mockListen = jest.fn()
jest.mock('./privacyCover', () => ({ privacyCover: { addListener: mockListen } }))

test.each(['ios', 'android'] as const)(
  'what a pressed notification opens above the lock closes, and opens again after the code: %s',
  async (os) => {
    jest.resetModules()
    jest.clearAllMocks()
    const { DeviceEventEmitter, NativeModules, Platform } =
      jest.requireActual<typeof import('react-native')>('react-native')
    const { lockGate } = jest.requireActual<typeof import('./lockGate')>('./lockGate')
    const { supportChat } = jest.requireActual<typeof import('./supportChat')>('./supportChat')
    // Must come before `start`, which reads the platform to choose how it hears of an opened
    // messenger.
    jest.replaceProperty(Platform, 'OS', os)
    NativeModules.IntercomEventEmitter = { addListener() {}, removeListeners() {} }
    await supportChat.start({ appId: 'workspace', apiKey: 'key' })
    const [, open] = mockListen.mock.lastCall ?? []

    lockGate.setClosed(true)
    // An activity from outside the messenger closes nothing. On iOS no such listener is
    // registered, and `open` is undefined.
    open?.({ name: 'com.kivo.MainActivity' })
    expect(mockKit.hideIntercom).not.toHaveBeenCalled()
    for (const page of ['Root', 'Conversation'])
      if (os === 'ios') DeviceEventEmitter.emit('messenger shown')
      else open({ name: `io.intercom.android.sdk.m5.Intercom${page}Activity` })
    await waitFor(() => expect(mockKit.hideIntercom).toHaveBeenCalledTimes(2))
    expect(mockKit.presentSpace).not.toHaveBeenCalled()

    lockGate.setClosed(false)
    // Its turn comes after whatever opens the messenger.
    await supportChat.hide()
    // Two pages were shown and hidden, yet the conversations open just once.
    expect(mockKit.presentSpace.mock.calls).toEqual([['MESSAGES']])
  },
)

test('a member who is still logged in stays so, and somebody else leaves first', async () => {
  const { supportChat } = jest.requireActual<typeof import('./supportChat')>('./supportChat')
  await supportChat.start({ appId: 'workspace', apiKey: 'key' })
  // 101 logs in, its repeat skips the log-in, and 102 makes 101 leave first: one log-out in all.
  for (const id of ['101', '101', '102']) await supportChat.logIn(id, 'hash')
  expect(mockMember).toBe('102')
  expect(mockKit.logout).toHaveBeenCalledTimes(1)
})
