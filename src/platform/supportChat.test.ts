import Intercom from '@intercom/intercom-react-native'
import { waitFor } from '@testing-library/react-native'
import { DeviceEventEmitter, NativeModules } from 'react-native'
import { lockGate } from './lockGate'
import { supportChat } from './supportChat'

jest.mock('@intercom/intercom-react-native', () => ({
  __esModule: true,
  default: { initialize: jest.fn(), hideIntercom: jest.fn(), presentSpace: jest.fn() },
  IntercomEvents: { IntercomWindowDidShow: 'messenger shown' },
  Space: { messages: 'MESSAGES' },
}))

test('what a pressed notification opens above the lock closes, and opens again after the code', async () => {
  NativeModules.IntercomEventEmitter = { addListener() {}, removeListeners() {} }
  await supportChat.start({ appId: 'workspace', apiKey: 'key' })
  lockGate.setClosed(true)
  DeviceEventEmitter.emit('messenger shown')
  await waitFor(() => expect(Intercom.hideIntercom).toHaveBeenCalledTimes(1))
  expect(Intercom.presentSpace).not.toHaveBeenCalled()

  lockGate.setClosed(false)
  await waitFor(() => expect(Intercom.presentSpace).toHaveBeenCalledWith('MESSAGES'))
})
