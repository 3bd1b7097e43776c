import { setNotificationChannelAsync } from 'expo-notifications'
import { Platform } from 'react-native'
import { notifications } from './notifications'

test('on Android the channel that the manifest names is open before a push can come', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  await notifications.pushToken()
  expect(setNotificationChannelAsync).toHaveBeenCalledWith('default', expect.anything())
})
