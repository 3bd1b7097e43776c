/*
 * Plays the camera kit, the text recognition and the worklets with plain functions, so each test
 * drives `TextCamera` by hand. One test feeds frames to the `onFrame` that was given to
 * `useFrameOutput`, the other tells app states and reads `isActive` from the last props of
 * `Camera`.
 */
import { act, render } from '@testing-library/react-native'
import { Camera, useFrameOutput, type Frame } from 'react-native-vision-camera'
import { appState, type AppStateStatus } from './appState'
import { TextCamera } from './TextCamera'

const mockScan = jest.fn()
jest.mock('./TextCamera', () => jest.requireActual('./TextCamera'))
jest.mock('react-native-vision-camera', () => ({
  Camera: jest.fn(() => null),
  useCameraDevice: () => ({}),
  useFrameOutput: jest.fn(),
}))
jest.mock('react-native-vision-camera-ocr-plus', () => ({
  useTextRecognition: () => ({ scanText: mockScan }),
}))
jest.mock('react-native-worklets', () => ({
  // The last reading always seems to be at time 0, so no frame is skipped for coming too soon.
  createSynchronizable: () => ({ getBlocking: () => 0, setBlocking() {} }),
  // Reports at once, so `onBlocks` has had its call by the time `onFrame` returns.
  scheduleOnRN: (report: (text: unknown) => void, text: unknown) => report(text),
}))

const open = (onBlocks = jest.fn()) => {
  render(<TextCamera framesPerSecond={5} onBlocks={onBlocks} onUnavailable={() => {}} />)
  return onBlocks
}

test('a reading that the kit gives again while it reads the next frame counts as one look', () => {
  const onBlocks = open()
  // The second reading equals the first as JSON and is dropped. The third differs in `x` alone,
  // which is enough to count.
  for (const x of [1, 1, 2]) {
    mockScan.mockReturnValueOnce({ blocks: [{ blockText: 'ana@kivo.example', blockFrame: { x } }] })
    jest.mocked(useFrameOutput).mock.lastCall![0].onFrame!({ dispose() {} } as unknown as Frame)
  }
  expect(onBlocks.mock.calls.map(([[{ frame }]]) => frame.x)).toEqual([1, 2])
})

test('the camera stops while the app is left, but not while an iPhone only shows something above it', () => {
  // Does nothing until the component subscribes, which puts its listener here.
  let tell = (_state: AppStateStatus) => {}
  jest.spyOn(appState, 'onChange').mockImplementation((listener) => ((tell = listener), () => {}))
  const current = jest.spyOn(appState, 'current').mockReturnValue('active')
  open()
  const films = (['inactive', 'background', 'active'] as const).map((state) => {
    current.mockReturnValue(state)
    act(() => tell(state))
    return jest.mocked(Camera).mock.lastCall![0].isActive
  })
  expect(films).toEqual([true, false, true])
})
