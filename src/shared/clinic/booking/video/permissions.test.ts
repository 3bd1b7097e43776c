import { act, renderHook, waitFor } from '@testing-library/react-native'
import { callPermissions } from '@/platform/callPermissions'
import { links } from '@/platform/links'
import { useCallPermissions } from './usePermissions'

test('who declines the camera as a call begins stays in it, and a press leads to the settings', async () => {
  jest.spyOn(callPermissions, 'check').mockResolvedValue('denied')
  jest
    .spyOn(callPermissions, 'request')
    .mockImplementation(async (name) => (name === 'camera' ? 'blocked' : 'granted'))
  const openSettings = jest.spyOn(links, 'openSettings').mockResolvedValue(undefined)
  const { result } = renderHook(useCallPermissions)
  await waitFor(() => expect(result.current).toMatchObject({ isReady: true, mayListen: true }))
  expect(openSettings).not.toHaveBeenCalled()
  await act(async () => void (await result.current.askForCamera()))
  expect(openSettings).toHaveBeenCalledTimes(1)
})
