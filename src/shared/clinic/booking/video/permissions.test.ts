import { act, renderHook, waitFor } from '@testing-library/react-native'
import { PermissionsAndroid, Platform } from 'react-native'
import { callPermissions } from '@/platform/callPermissions'
import { links } from '@/platform/links'
import { useCallPermissions } from './usePermissions'

test('who declines the camera and the headphones as a call begins stays in it, and a press leads to the settings', async () => {
  jest.spyOn(callPermissions, 'check').mockResolvedValue('denied')
  jest
    .spyOn(callPermissions, 'request')
    .mockImplementation(async (name) => (name === 'camera' ? 'blocked' : 'granted'))
  jest.replaceProperty(Platform, 'OS', 'android')
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(31)
  const headphones = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('never_ask_again')
  const openSettings = jest.spyOn(links, 'openSettings').mockResolvedValue(undefined)
  const { result } = renderHook(useCallPermissions)
  await waitFor(() => expect(result.current).toMatchObject({ isReady: true, mayListen: true }))
  expect(headphones).toHaveBeenCalledWith('android.permission.BLUETOOTH_CONNECT')
  expect(openSettings).not.toHaveBeenCalled()
  await act(async () => void (await result.current.askForCamera()))
  expect(openSettings).toHaveBeenCalledTimes(1)
})
