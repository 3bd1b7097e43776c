/*
 * Runs the distance detector through the actual EyeCamera module while the camera, the face
 * detector and the worklets are mocked. `openCamera` grants the permission, renders the detector
 * and hands back `see`, which plays frames with eyes a chosen number of pixels apart. The tests
 * then compare what reached the callbacks with distances worked out by hand.
 */
import { act, render, screen } from '@testing-library/react-native'
import { useFrameOutput, type Frame } from 'react-native-vision-camera'
import { callPermissions } from '@/platform/callPermissions'
import { phoneSizes } from '@/platform/phoneSizes'
import { AcuityDistanceDetector } from './AcuityDistanceDetector'

const mockFaces = jest.fn()
jest.mock('@/platform/EyeCamera', () => jest.requireActual('@/platform/EyeCamera'))
jest.mock('react-native-vision-camera', () => ({
  Camera: () => null,
  CommonResolutions: {},
  // The focal length of 3 enters the sums below as 3 mm.
  useCameraDevice: () => ({ id: '1', focalLength: 3 }),
  useFrameOutput: jest.fn(),
}))
jest.mock('react-native-vision-camera-face-detector', () => ({
  useFaceDetector: () => ({ detectFaces: mockFaces }),
}))
jest.mock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  // The parameter itself is the store: `setBlocking` assigns it and `getBlocking` reads it back.
  createSynchronizable: (value: number) => ({
    getBlocking: () => value,
    setBlocking: (next: number) => (value = next),
  }),
  // Calls the function at once, so a report has arrived by the time the frame handler returns.
  scheduleOnRN: (report: (...values: unknown[]) => void, ...values: unknown[]) => report(...values),
}))

beforeEach(() => void jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

async function openCamera() {
  jest.spyOn(callPermissions, 'check').mockResolvedValue('granted')
  const onDistanceChange = jest.fn()
  const onUnavailable = jest.fn()
  render(<AcuityDistanceDetector fudgeFactor={1.08} withDebug {...{ onDistanceChange, onUnavailable }} />)
  // Lets the promise of the permission check settle, as the camera isn't rendered before that.
  await act(async () => {})

  const dispose = jest.fn()
  /** The first face's eyes are so many pixels apart. */
  function see(pixels: number[], matrix?: number[]) {
    for (const apart of pixels) {
      const landmarks = {
        LEFT_EYE: { x: 500, y: 700 },
        RIGHT_EYE: apart ? { x: 500 + apart, y: 700 } : undefined,
      }
      // The second face has no landmarks, so the distance has to come from the first.
      mockFaces.mockReturnValue([{ landmarks, frameWidth: 1080, frameHeight: 1920 }, { landmarks: {} }])
      // Looked up for each frame, since a new render may have handed the hook a newer handler.
      const { onFrame } = jest.mocked(useFrameOutput).mock.lastCall![0]
      act(() => onFrame!({ cameraIntrinsicMatrix: matrix, dispose } as unknown as Frame))
      // A tenth of a second, the pace of the ten frames per second that the detector asks for.
      jest.advanceTimersByTime(100)
    }
  }
  return { see, dispose, onDistanceChange, onUnavailable }
}

test('an Android phone measures by its sensor, and one false frame moves nothing', async () => {
  jest.spyOn(phoneSizes, 'sensorSize').mockReturnValue({ width: 4.8, height: 3.6 })
  const { see, dispose, onDistanceChange } = await openCamera()
  see([0])
  expect(onDistanceChange).not.toHaveBeenCalled()
  // The eyes 5 px apart would mean 15120 mm. Of four values one is cut at each end, which leaves
  // two of 1200.
  see([63, 63, 63, 5])
  // 3 mm × 63 mm × 1920 px ÷ (63 px × 4.8 mm)
  expect(onDistanceChange).toHaveBeenLastCalledWith(1200 * 1.08)
  expect(screen.getByText('distance: 1296mm')).toBeTruthy()
  expect(screen.getAllByTestId('eye')).toHaveLength(2)

  mockFaces.mockReturnValue([])
  const reports = onDistanceChange.mock.calls.length
  const { onFrame } = jest.mocked(useFrameOutput).mock.lastCall![0]
  act(() => onFrame!({ dispose } as unknown as Frame))
  expect(onDistanceChange).toHaveBeenCalledTimes(reports)
  // One frame without a right eye, four with both and one without a face: each has to be disposed
  // of, measured or not.
  expect(dispose).toHaveBeenCalledTimes(6)
})

test('an iPhone measures by the focal length of each frame', async () => {
  const { see, onDistanceChange } = await openCamera()
  see([21], [1000, 0, 0])
  // 1000 px × 63 mm ÷ 21 px
  expect(onDistanceChange).toHaveBeenLastCalledWith(3000 * 1.08)
})

test('a camera that tells no measures is of no use', async () => {
  jest.spyOn(phoneSizes, 'sensorSize').mockReturnValue(null)
  const { see, onDistanceChange, onUnavailable } = await openCamera()
  see([21])
  expect(onUnavailable).toHaveBeenCalled()
  expect(onDistanceChange).not.toHaveBeenCalled()
})
