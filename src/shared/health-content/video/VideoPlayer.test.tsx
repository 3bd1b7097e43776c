/*
 * Tests the player against a mocked platform video. The tests act as the film: they call the
 * callbacks last handed to `BareVideo`, set the position and move fake time on. Then they look at
 * the calls on the film's handle, the tracked events and what the owner was told.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { BareVideoProps, VideoHandle } from '@/platform/videoPlayer'
import { lockGate } from '@/platform/lockGate'
import { TrackingProvider, type TrackingEvent } from '@/shared/common-mobile/tracking/TrackingProvider'
import { VideoPlayer, type VideoPlayerProps } from './VideoPlayer'

const { film, BareVideo } = jest.requireMock<{
  film: jest.Mocked<VideoHandle>
  BareVideo: jest.Mock<null, [BareVideoProps]>
}>('@/platform/videoPlayer')
/**
 * Looked up anew each time, since a later drawing or a retry may hand over other callbacks.
 */
const events = () => BareVideo.mock.lastCall![0]
const press = (name: RegExp) => fireEvent.press(screen.getByRole('button', { name }))

let tracked: TrackingEvent[]
const told = jest.fn()

function open(props: Partial<VideoPlayerProps> = {}) {
  tracked = []
  render(
    <TrackingProvider dispatch={(event) => tracked.push(event)}>
      <VideoPlayer
        source={{ uri: 'film.mp4' }}
        trackingData={{ id: 'v-1', duration: 'long' }}
        onVideoPlayerEvent={told}
        onClose={() => {}}
        {...props}
      />
    </TrackingProvider>,
  )
}

/** The film runs until there. */
function playTo(position: number) {
  // The position comes first, because it is read while the time moves on.
  film.position.mockReturnValue(position)
  act(() => jest.advanceTimersByTime(250))
}

function load(duration = 120) {
  // The length gets a drawing of its own, before the film says that it plays.
  act(() => events().onLoad(duration))
  act(() => {
    events().onWaiting(false)
    events().onPlaying(true)
  })
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  // `clearAllMocks` forgets the calls but keeps return values, so the last position would live on
  // in the next test.
  film.position.mockReturnValue(0)
})
afterEach(() => {
  // The gate is shared by all tests, and the one about the lock leaves it closed.
  lockGate.setClosed(false)
  jest.useRealTimers()
})

test('each turn is tracked with its place, which is absent until the length is known', () => {
  open()
  load()
  playTo(60)
  press(/pause/i)
  // The mocked film does nothing by itself, so its answer to the press is given here.
  act(() => events().onPlaying(false))
  press(/play/i)
  act(() => events().onPlaying(true))
  playTo(120)
  act(() => events().onEnd())
  press(/close/i)
  const at = (currentTime: number) => ({
    id: 'v-1',
    currentTime,
    duration: 120,
    percentCompleted: currentTime / 120,
  })
  expect(tracked).toEqual([
    { name: 'video_started', properties: { id: 'v-1', currentTime: 0 } },
    { name: 'video_paused', properties: at(60) },
    { name: 'video_started', properties: at(60) },
    { name: 'video_completed', properties: at(120) },
    { name: 'video_closed', properties: at(120) },
  ])
  // The owner hears 'resumed' where tracking has a second 'video_started', and gets the length
  // from the first event on.
  expect(told.mock.calls).toEqual([
    ['started', 0, 120],
    ['paused', 60, 120],
    ['resumed', 60, 120],
    ['completed', 120, 120],
    ['closed', 120, 120],
  ])
})

test.each([
  [undefined, []],
  [0, []],
  [0.5, [[60]]],
])('a start at %s of two minutes seeks %j', (startPct, seeks) => {
  open({ startPct })
  load()
  expect(film.seek.mock.calls).toEqual(seeks)
  expect(film.play).toHaveBeenCalledTimes(1)
})

// The failed try must not use up the start: half of 120 seconds is still sought after the retry.
test('a film that fails before it has loaded still starts where it should', () => {
  open({ startPct: 0.5 })
  act(() => events().onError('cut'))
  press(/retry/i)
  load()
  expect(film.seek.mock.calls).toEqual([[60]])
})

test('the furthest part is told in steps, and to the last second when it closes', () => {
  const onMaxProgress = jest.fn()
  open({ onMaxProgress })
  load(100)
  // Of 100 seconds, 5 and 12 are told at once. 7 is too little beyond 5, 3 lies behind, and 14
  // waits until the player goes.
  for (const position of [1, 4, 5, 7, 12, 3, 14]) playTo(position)
  screen.unmount()
  expect(onMaxProgress.mock.calls).toEqual([[0.05], [0.12], [0.14]])
})

test('nothing plays behind the lock, neither what ran nor what only now has loaded', () => {
  open()
  load()
  act(() => lockGate.setClosed(true))
  expect(film.pause).toHaveBeenCalledTimes(1)
  screen.unmount()

  open()
  // The first player has already called `play`, and that must not count here.
  film.play.mockClear()
  act(() => events().onLoad(120))
  expect(film.play).not.toHaveBeenCalled()
})

test('a film that breaks off says so, and a second try goes on from there', () => {
  const onError = jest.fn()
  open({ onError })
  load()
  playTo(30)
  act(() => events().onError('cut'))
  expect(onError).toHaveBeenCalledWith('cut')
  expect(screen.queryByRole('button', { name: /play/i })).toBeNull()
  expect(screen.getByRole('button', { name: /close/i })).toBeVisible()

  press(/retry/i)
  load()
  // 30 is the last position that was read before the film broke off.
  expect(film.seek).toHaveBeenLastCalledWith(30)
})
