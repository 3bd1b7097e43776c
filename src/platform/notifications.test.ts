import { setBadgeCountAsync, setNotificationChannelAsync } from 'expo-notifications'
import { Platform } from 'react-native'
import { notifications } from './notifications'

beforeEach(() => void jest.replaceProperty(Platform, 'OS', 'android'))

test('on Android, what nobody has read yet stays on the screen as the app opens', async () => {
  await notifications.clearBadge()
  expect(setBadgeCountAsync).not.toHaveBeenCalled()
})

test('on Android the channel that the manifest names is open before a push can come', async () => {
  await notifications.pushToken()
  expect(setNotificationChannelAsync).toHaveBeenCalledWith('default', expect.anything())
})
