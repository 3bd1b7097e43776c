import { act, renderHook, waitFor } from '@testing-library/react-native'
import { appState } from '@/platform/appState'
import * as camera from '@/platform/camera'
import { callPermissions } from '@/platform/callPermissions'
import { useCameraPermission } from './useCameraPermission'

test('a camera that is allowed in the settings can be used on the return from there', async () => {
  jest.spyOn(camera, 'requestCameraPermission').mockResolvedValue('denied')
  jest.spyOn(callPermissions, 'check').mockResolvedValue('granted')
  const returns = jest.spyOn(appState, 'onReturn')
  const { result } = renderHook(useCameraPermission)
  await waitFor(() => expect(result.current).toBe('denied'))
  await act(async () => returns.mock.lastCall![0](5000))
  expect(result.current).toBe('granted')
})
