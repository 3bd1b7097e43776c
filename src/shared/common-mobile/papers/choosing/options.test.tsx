import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Camera as KitCamera } from 'react-native-vision-camera'
import { startTexts } from '@/foundation/texts'
import { links } from '@/platform/links'
import { Camera } from './Camera'
import { documentPicker } from './feature'
import { HowTo } from './HowTo'
import { NotAuthorized } from './NotAuthorized'

const mockCapture = jest.fn(async () => ({ filePath: '/tmp/taken.jpg' }))
jest.mock('react-native-vision-camera', () => ({
  Camera: jest.fn(() => null),
  useCameraDevice: () => ({ hasFlash: true, supportsFocusMetering: true }),
  usePhotoOutput: () => ({ capturePhotoToFile: mockCapture }),
}))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))
jest.mock('./accepting', () => ({ keepPicture: async (uri: string) => uri, discard: jest.fn() }))

beforeAll(() => startTexts('en', [documentPicker.texts ?? {}]))

test('the second camera focuses on a tap, and takes its picture with the flash that was asked for', async () => {
  const onPictureTaken = jest.fn()
  render(<Camera implementation="VisionCamera" onPictureTaken={onPictureTaken} />)
  await waitFor(() => expect(KitCamera).toHaveBeenCalled())
  const { enableNativeTapToFocusGesture, onStarted } = jest.mocked(KitCamera).mock.lastCall![0]
  expect(enableNativeTapToFocusGesture).toBe(true)
  act(() => onStarted!())
  fireEvent.press(screen.getByRole('switch'))
  fireEvent.press(screen.getByRole('button', { name: 'Take the photo' }))
  await waitFor(() =>
    expect(onPictureTaken).toHaveBeenCalledWith({ fileUri: 'file:///tmp/taken.jpg', mimeType: 'image/jpeg' }),
  )
  expect(mockCapture).toHaveBeenCalledWith(expect.objectContaining({ flashMode: 'on' }), {})
})

test('a refused source leads to the settings, and a how-to can speak of them', () => {
  const openSettings = jest.spyOn(links, 'openSettings').mockResolvedValue()
  const onOpenSettings = jest.fn(() => expect(openSettings).not.toHaveBeenCalled())
  render(
    <>
      <NotAuthorized message="No camera" buttonLabel="Allow it" onOpenSettings={onOpenSettings} />
      <HowTo
        emoji="📷"
        message="Take one"
        buttonLabel="Go on"
        settingsMessage="See the settings"
        onPress={() => {}}
      />
    </>,
  )
  fireEvent.press(screen.getByRole('button', { name: 'Allow it' }))
  expect([onOpenSettings.mock.calls.length, openSettings.mock.calls.length]).toEqual([1, 1])
  screen.getByText('See the settings')
  // An iPhone ends the app there.
  screen.getByText(/restarts Kivo/)
})
