/*
 * Checks `useSoundAutoplay`, the instructions beneath it and the countdown against a faked audio
 * player. Loading a sound keeps its callbacks, and playing it puts them in `sound`, through which
 * a test plays the part of the device: it begins, ends or breaks off. The instructions load once
 * and are kept for the whole run, so only the clock and `play` are reset before each test.
 */
import { act, render, renderHook } from '@testing-library/react-native'
import { audioPlayer, type LoadedAudio } from '@/platform/audioPlayer'
import { lockGate } from '@/platform/lockGate'
import { Countdown } from '../interludes/Countdown'
import { getAcuitySounds } from './instructions'
import { useSoundAutoplay } from './useSoundAutoplay'

/** What the sound that plays now tells the app. */
let sound: { begin(): void; end(): void; breakOff(): void }
const play = jest.fn<Promise<void>, []>()
const pause = jest.fn()

const load = jest.spyOn(audioPlayer, 'load')
load.mockImplementation(async (_file, onPlaying, { onEnd, onFailure } = {}) => {
  const own = {
    begin: () => onPlaying(true),
    end: () => onEnd?.(),
    breakOff: () => onFailure?.(new Error('Broken off')),
  }
  // All instructions load together, so `sound` is set at the start of playing and not at loading;
  // otherwise it would belong to the one loaded last.
  const start = () => {
    sound = own
    return play()
  }
  return { duration: 2, position: () => 0, play: start, pause, seek() {}, release() {} } satisfies LoadedAudio
})

// Has to be queued before the first `getAcuitySounds`: that call loads everything, and its first
// load, `dontMoveSound`, gets this rejection.
load.mockRejectedValueOnce(new Error('No line'))
const { dontMoveSound: unreadSound } = getAcuitySounds()

beforeEach(() => {
  jest.useFakeTimers()
  play.mockReset().mockResolvedValue()
})
afterEach(() => jest.useRealTimers())

async function show() {
  const onComplete = jest.fn()
  const view = renderHook(() => useSoundAutoplay({ onComplete, sound: 'walkBackSound' }))
  await act(async () => {})
  return { onComplete, ...view }
}

// The waits add up from the limits: a failure is followed by 2000 ms of pause, a sound that never
// begins fails after 1000 (3000 in all), and one that stands still fails after 10,000 (12,000 in
// all).
test.each([
  ['plays to its end', 0, () => (sound.begin(), sound.end())],
  ['breaks off', 2000, () => (sound.begin(), sound.breakOff())],
  ['never begins', 3000, () => {}],
  ['begins and stands still', 12_000, () => sound.begin()],
])('a sound that %s completes once, after %i ms', async (_how, milliseconds, happens) => {
  const { onComplete } = await show()
  act(() => void happens())
  // Stops one millisecond short, to show that completion doesn't come early.
  act(() => jest.advanceTimersByTime(Math.max(0, milliseconds - 1)))
  expect(onComplete).toHaveBeenCalledTimes(milliseconds ? 0 : 1)
  act(() => jest.advanceTimersByTime(20_000))
  expect(onComplete).toHaveBeenCalledTimes(1)
})

test.each([
  ['while it plays', () => sound.begin()],
  ['in the pause after a failure', () => sound.breakOff()],
])('whoever leaves %s hears nothing more, and nothing completes late', async (_when, happens) => {
  const { onComplete, unmount } = await show()
  act(happens)
  pause.mockClear()
  unmount()
  // A late end from the device must find the instruction already over.
  await act(async () => sound.end())
  act(() => jest.advanceTimersByTime(20_000))
  expect(onComplete).not.toHaveBeenCalled()
  // Having been stopped, the same kept instruction must still play for the next step.
  const next = await show()
  expect(play).toHaveBeenCalledTimes(2)
  next.unmount()
})

test('the lock silences an instruction, which begins again behind it, but not once it is over', async () => {
  const { onComplete } = await show()
  act(() => sound.begin())
  await act(async () => lockGate.setClosed(true))
  expect(pause).toHaveBeenCalled()
  act(() => jest.advanceTimersByTime(20_000))
  expect(onComplete).not.toHaveBeenCalled()

  await act(async () => lockGate.setClosed(false))
  act(() => sound.end())
  // The second lock comes after the end, so `play` stays at two calls: the first start and the one
  // after unlocking.
  await act(async () => lockGate.setClosed(true))
  await act(async () => lockGate.setClosed(false))
  expect(play).toHaveBeenCalledTimes(2)
  expect(onComplete).toHaveBeenCalledTimes(1)
})

test('the countdown runs without its sound too, and ends once', async () => {
  // `play` rejects as a browser does that wants a press first.
  play.mockRejectedValue(new Error('Press first'))
  const onComplete = jest.fn()
  render(<Countdown onComplete={onComplete} />)
  await act(async () => {})
  for (let second = 0; second < 5; second++) {
    expect(onComplete).not.toHaveBeenCalled()
    act(() => jest.advanceTimersByTime(1000))
  }
  act(() => jest.advanceTimersByTime(10_000))
  expect(onComplete).toHaveBeenCalledTimes(1)
})

test('a sound that could not be read is read again when it is needed', async () => {
  const onEnd = jest.fn()
  // The failed load has cleared the kept promise, so `play` loads the file anew.
  unreadSound.play(onEnd)
  await act(async () => {})
  sound.end()
  expect(onEnd).toHaveBeenCalledWith(undefined)
})
