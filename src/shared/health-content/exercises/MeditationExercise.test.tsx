/*
 * Tests the meditation page by what it shows and what it reports outward. `audioPlayer.load` gives
 * a `track` that runs on fake timers, so `pass` moves the sound and the page together. `open`
 * renders the page with autoplay and returns one list, where events and the final part stand in
 * the order in which they came. A test that needs another kind of track must set the mock before
 * `open`, because loading begins there.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { StandaloneMeditationExerciseRecord } from '@/api-sdk/content/exercises'
import { audioPlayer, type LoadedAudio } from '@/platform/audioPlayer'
import { MeditationExercise } from './MeditationExercise'

const color = { hex: '#2f33a8' }
const exercise = {
  __typename: 'StandaloneMeditationExerciseRecord',
  id: 'm-2',
  title: 'A short pause',
  duration: '0:20',
  audio: { url: 'https://media.test/pause.wav' },
  backgroundGradientColorTop: color,
  backgroundGradientColorBottom: color,
} as StandaloneMeditationExerciseRecord

type Load = typeof audioPlayer.load
const load = jest.spyOn(audioPlayer, 'load')
const refused = new Error('Press first')

/** A track of twenty seconds that plays by the clock. */
function track(onPlaying: Parameters<Load>[1], onEnd = () => {}, play?: () => Promise<void>) {
  let position = 0
  let timer: ReturnType<typeof setInterval> | undefined
  // The check on `timer` keeps a second call silent, so `release` after a pause or after the end
  // doesn't report `onPlaying(false)` again.
  function pause() {
    clearInterval(timer)
    if (timer) onPlaying(false)
    timer = undefined
  }
  function tick() {
    position += 1
    if (position < 20) return
    // The track is back at 0 before `onEnd` runs, yet the first test expects `completed` with 20:
    // the page can't take that number from the track at this moment.
    position = 0
    pause()
    onEnd()
  }
  const audio: LoadedAudio = {
    duration: 20,
    position: () => position,
    async play() {
      // A refusal throws here, before the interval is set, so a refused track neither moves nor
      // reports that it plays.
      await play?.()
      timer = setInterval(tick, 1000)
      onPlaying(true)
    },
    pause,
    seek: (to) => void (position = to),
    release: pause,
  }
  return audio
}

async function open(props: Partial<Parameters<typeof MeditationExercise>[0]> = {}) {
  const reports: unknown[] = []
  render(
    <MeditationExercise
      exercise={exercise}
      autoPlay
      onMeditationExerciseEvent={(...report) => reports.push(report)}
      onMaxProgress={(part) => reports.push(part)}
      {...props}
    />,
  )
  // Lets the promises of `load` and `play` settle, so that a test begins with the sound either on
  // or refused.
  await act(async () => {})
  return reports
}
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })))

beforeEach(() => {
  jest.useFakeTimers()
  load.mockReset().mockImplementation(async (_uri, onPlaying, moments) => track(onPlaying, moments?.onEnd))
})
afterEach(() => jest.useRealTimers())

test('one that is heard to its end reports the start, the end and the whole part', async () => {
  const reports = await open()
  // Five ticks fit into 5.5 s, and 20 - 5 leaves 00:15. The half second keeps the check away from
  // the edge of a tick.
  await pass(5.5)
  expect(screen.getByText('00:15')).toBeOnTheScreen()
  await pass(20)
  expect(screen.getByText('00:00')).toBeOnTheScreen()
  screen.unmount()
  expect(reports).toEqual([['started', 0, 20], ['completed', 20, 20], 1])
})

test('a browser that refuses the sound leaves the play button', async () => {
  // Only the first call is refused. Later ones return undefined, which `track` awaits as a
  // success.
  const play = jest.fn().mockRejectedValueOnce(refused)
  load.mockImplementation(async (_uri, onPlaying) => track(onPlaying, undefined, play))
  const reports = await open()
  await pass(2)
  expect(reports).toEqual([])
  await press('play')
  expect(reports).toEqual([['started', 0, 20]])
})

test('a track that breaks off says so, and goes on from there', async () => {
  const reports = await open()
  await pass(5.5)
  await act(async () => load.mock.lastCall?.[2]?.onFailure?.(new Error('The line is lost')))
  expect(screen.getByText('trackFailed')).toBeOnTheScreen()
  await press('cta.retry')
  await act(async () => {})
  // Five seconds before the break and five after it leave ten of the twenty. The start is still
  // reported only once.
  await pass(5.5)
  expect(screen.getByText('00:10')).toBeOnTheScreen()
  expect(reports).toEqual([['started', 0, 20]])
})

test('a refusal that comes after the member’s own press takes no sound away', async () => {
  let refuse = () => {}
  // The first `play` stays open until `refuse` is called, so its refusal arrives when the second
  // one, from the press, has already succeeded.
  const play = jest.fn().mockReturnValueOnce(new Promise((_, reject) => (refuse = () => reject(refused))))
  load.mockImplementation(async (_uri, onPlaying) => track(onPlaying, undefined, play))
  await open()
  await press('play')
  await act(async () => refuse())
  expect(screen.getByRole('button', { name: 'pause' })).toBeOnTheScreen()
})

test('a second try that a browser refuses to begin leaves the play button', async () => {
  const play = jest.fn().mockRejectedValueOnce(refused)
  load
    .mockRejectedValueOnce(new Error('The line is lost'))
    .mockImplementation(async (_uri, onPlaying) => track(onPlaying, undefined, play))
  await open()
  await press('cta.retry')
  await press('play')
  expect(screen.getByRole('button', { name: 'pause' })).toBeOnTheScreen()
})

test('a track that is only slow goes on by itself', async () => {
  let isSlow = true
  load.mockImplementation(async (_uri, onPlaying) => {
    const audio = track(onPlaying)
    // The inner track keeps counting while 0 is shown outside. After 12 s and one more it stands
    // at 13, hence 00:07 without a press on retry.
    return { ...audio, position: () => (isSlow ? 0 : audio.position()) }
  })
  await open()
  await pass(12)
  expect(screen.getByText('trackFailed')).toBeOnTheScreen()
  isSlow = false
  await pass(1)
  expect(screen.getByText('00:07')).toBeOnTheScreen()
})

test('a programme’s animation shows the control and lets the sound begin after its introduction', async () => {
  const reports = await open({ animation: { stateMachineName: 'Machine', url: 'https://media.test/calm' } })
  // At 900 ms the introduction still holds the sound back, so not even the start may be reported.
  await act(() => jest.advanceTimersByTimeAsync(900))
  expect(reports).toEqual([])
  await pass(3)
  expect(reports).toEqual([['started', 0, 20]])
  expect(screen.getByRole('button', { name: 'pause' })).toBeEnabled()
})
