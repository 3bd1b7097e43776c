import { waitFor } from '@testing-library/react-native'

const mockKit = { initialize: jest.fn(), hideIntercom: jest.fn(), presentSpace: jest.fn() }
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
    jest.replaceProperty(Platform, 'OS', os)
    NativeModules.IntercomEventEmitter = { addListener() {}, removeListeners() {} }
    await supportChat.start({ appId: 'workspace', apiKey: 'key' })
    const [, open] = mockListen.mock.lastCall ?? []

    lockGate.setClosed(true)
    open?.({ name: 'com.kivo.MainActivity' })
    expect(mockKit.hideIntercom).not.toHaveBeenCalled()
    if (os === 'ios') DeviceEventEmitter.emit('messenger shown')
    else open({ name: 'io.intercom.android.sdk.m5.IntercomRootActivity' })
    await waitFor(() => expect(mockKit.hideIntercom).toHaveBeenCalledTimes(1))
    expect(mockKit.presentSpace).not.toHaveBeenCalled()

    lockGate.setClosed(false)
    await waitFor(() => expect(mockKit.presentSpace).toHaveBeenCalledWith('MESSAGES'))
  },
)
