/*
 * Plays through whole sessions with a mocked video: the tests call the events the player gave to
 * `BareVideo` and check what it asked of the shared `film` handle. Fake timers drive the countdown
 * and the reports. After `open`, a film must go through `load` before it can play, and the same
 * holds for each film that follows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { HealthProgramExerciseRecord } from '@/api-sdk/content/programExercises'
import { audioPlayer } from '@/platform/audioPlayer'
import { lockGate } from '@/platform/lockGate'
import type { BareVideoProps, VideoHandle } from '@/platform/videoPlayer'
import { HealthProgramExercisePlayer } from './HealthProgramExercisePlayer'

const { film, BareVideo } = jest.requireMock<{
  film: jest.Mocked<VideoHandle>
  BareVideo: jest.Mock<null, [BareVideoProps]>
}>('@/platform/videoPlayer')

/**
 * The listed length of 95 seconds differs from the 20 that `load` reports, so the tests run on the
 * length of the loaded film.
 */
const exercise = (id: string, more: Partial<HealthProgramExerciseRecord> = {}) =>
  ({
    id,
    title: id,
    thumbnail: { blurhash: '' },
    video: { width: 16, height: 9, blurhash: '', video: { duration: 95, streamingUrl: `${id}.mp4` } },
    freezeDuration: '0:03',
    sections: [],
    musicTrack: null,
    demo: null,
    ...more,
  }) as unknown as HealthProgramExerciseRecord
const demo = {
  title: 'Watch first',
  video: { width: 1, height: 1, blurhash: '', video: { streamingUrl: 'demo.mp4', duration: 5 } },
} as HealthProgramExerciseRecord['demo']

const onComplete = jest.fn()
const open = (...exercises: HealthProgramExerciseRecord[]) =>
  render(<HealthProgramExercisePlayer exercises={exercises} trackingData={{}} onComplete={onComplete} />)

/** What the film of that name was last drawn with. */
const eventsOf = (name: string) => BareVideo.mock.calls.findLast(([{ uri }]) => uri === `${name}.mp4`)![0]
const button = (name: RegExp) => screen.getByRole('button', { name })

/**
 * Loading ends only after an awaited move to the start, so the first `act` must be async;
 * otherwise the player would not yet count as loaded.
 */
async function load(name: string) {
  await act(async () => eventsOf(name).onLoad(20))
  act(() => eventsOf(name).onWaiting(false))
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  // Clearing the mocks keeps their return values, so a position set by one test would leak into
  // the next.
  film.position.mockReturnValue(0)
})
afterEach(() => {
  lockGate.setClosed(false)
  jest.useRealTimers()
})

test('films follow each other, each after its countdown, and one with a demo waits for the member', async () => {
  open(exercise('cat'), exercise('lunge', { demo }))
  await load('cat')
  // A hold of "0:03" takes three ticks of 1000 ms: at 2900 only two have passed, and the last 100
  // bring the third.
  act(() => jest.advanceTimersByTime(2900))
  expect(film.play).not.toHaveBeenCalled()
  act(() => jest.advanceTimersByTime(100))
  expect(film.play).toHaveBeenCalledTimes(1)

  act(() => eventsOf('cat').onEnd())
  await load('lunge')
  film.play.mockClear()
  act(() => jest.advanceTimersByTime(10_000))
  expect(film.play).not.toHaveBeenCalled()
  fireEvent.press(button(/start/i))
  act(() => jest.advanceTimersByTime(3000))
  expect(film.play).toHaveBeenCalledTimes(1)

  expect(onComplete).not.toHaveBeenCalled()
  act(() => eventsOf('lunge').onEnd())
  // Without a program and a task there is no card at the end, so the session completes at once.
  expect(onComplete).toHaveBeenCalledTimes(1)
})

test('a film that may not start by itself, or stops behind the lock, waits for a press', async () => {
  open(exercise('cat', { freezeDuration: '0' }))
  await load('cat')
  // At position 0 of 20 seconds this can't be the end, and the film isn't waiting for data, so the
  // player takes it as stopped from outside and pauses.
  act(() => eventsOf('cat').onPlaying(false))
  fireEvent.press(button(/play/i))
  expect(film.play).toHaveBeenCalledTimes(2)

  film.pause.mockClear()
  act(() => lockGate.setClosed(true))
  expect(film.pause).toHaveBeenCalled()
  act(() => lockGate.setClosed(false))
  // Still the two calls from before: opening the lock doesn't resume the film.
  expect(film.play).toHaveBeenCalledTimes(2)
  expect(button(/play/i)).toBeVisible()
})

test('a film that is sought to its end plays on only once it is there, so that the end counts', async () => {
  open(exercise('cat', { freezeDuration: '0' }))
  await load('cat')
  let arrive = () => {}
  film.seek.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)))
  film.play.mockClear()
  fireEvent(screen.getByLabelText(/position/i), 'keyDown', { key: 'End', preventDefault() {} })
  // The end is held back by 100 ms: 20,000 becomes 19,900, or 19.9 seconds, with a tolerance of 0
  // because the seek is exact.
  expect(film.seek).toHaveBeenCalledWith(19.9, 0)
  expect(film.play).not.toHaveBeenCalled()

  await act(async () => arrive())
  expect(film.play).toHaveBeenCalledTimes(1)
  act(() => eventsOf('cat').onEnd())
  expect(onComplete).toHaveBeenCalledTimes(1)
})

test('a film that breaks off can be tried again, and goes on from there', async () => {
  open(exercise('cat', { freezeDuration: '0' }))
  await load('cat')
  film.position.mockReturnValue(12)
  // Just long enough for one report, which puts the playhead at 12 seconds; the failure then hands
  // that place to the next attempt.
  act(() => jest.advanceTimersByTime(250))
  act(() => eventsOf('cat').onError(new Error('The line is gone')))
  expect(screen.queryByRole('button', { name: /pause/i })).toBeNull()
  fireEvent.press(button(/retry/))
  await load('cat')
  expect(film.seek).toHaveBeenLastCalledWith(12, 0)
})

test('a call that silences the music pauses the film, which Android doesn’t tell of it', async () => {
  const music = { duration: 60, position: () => 0, play: async () => {}, pause() {}, seek() {}, release() {} }
  const loadMusic = jest.spyOn(audioPlayer, 'load').mockResolvedValue(music)
  open(
    exercise('cat', {
      freezeDuration: '0',
      musicTrack: { url: 'music.mp3' },
    } as Partial<HealthProgramExerciseRecord>),
  )
  await load('cat')
  expect(eventsOf('cat').isAccompanied).toBe(true)
  // The film was also paused before it had loaded, and that call must not count.
  film.pause.mockClear()
  act(() => loadMusic.mock.lastCall![2]!.onSilenced!())
  expect(film.pause).toHaveBeenCalled()
})
