import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { startTexts } from '@/foundation/texts'
import { callPermissions, type PermissionStatus } from '@/platform/callPermissions'
import { links } from '@/platform/links'
import { documentPicker } from '../papers/choosing/feature'
import { TrackingProvider } from '../tracking/TrackingProvider'
import { CameraPermissionsNotGranted } from './CameraPermissionsNotGranted'
import { cameraPermission } from './feature'

const check = jest.spyOn(callPermissions, 'check')
const request = jest.spyOn(callPermissions, 'request')
const dispatch = jest.fn()

async function show(status: PermissionStatus | Error) {
  await startTexts('en-FR', [cameraPermission.texts!, documentPicker.texts!])
  check.mockReset().mockImplementation(async () => {
    if (status instanceof Error) throw status
    return status
  })
  render(
    <TrackingProvider dispatch={dispatch}>
      <CameraPermissionsNotGranted />
      <CameraPermissionsNotGranted allowCameraButton="For the lenses" />
    </TrackingProvider>,
  )
  await act(async () => {})
}

test('the permission is asked for once by a press, and counts for every screen', async () => {
  await show(new Error('No answer'))
  let allow = (_status: PermissionStatus) => {}
  request.mockReturnValue(new Promise((resolve) => (allow = resolve)))
  const button = screen.getByRole('button', { name: 'For the lenses' })
  fireEvent.press(button)
  fireEvent.press(button)
  expect(request).toHaveBeenCalledTimes(1)
  await act(async () => allow('granted'))
  expect(screen.queryAllByRole('button')).toEqual([])
  expect(dispatch.mock.calls.map(([{ name, properties }]) => [name, properties])).toEqual([
    ['permission_requested', { type: 'camera' }],
    ['permission_request_answered', { type: 'camera', status: 'granted' }],
  ])
})

test('a camera that is refused for good is allowed in the settings', async () => {
  const openSettings = jest.spyOn(links, 'openSettings').mockResolvedValue()
  await show('blocked')
  expect(screen.queryByRole('button', { name: 'For the lenses' })).toBeNull()
  fireEvent.press(screen.getAllByRole('button')[0]!)
  expect(openSettings).toHaveBeenCalled()
})
