/*
 * Tests what `RiveAnimation` adds around the drawing: the queue of early commands, the filter on
 * inputs, the touches and the handling of errors. `DrawnAnimation` is mocked and draws nothing, so
 * the tests take the props it was given and call `onPlay`, `onEvent` and `onError` themselves.
 */
import { render } from '@testing-library/react-native'
import { createRef, type RefObject } from 'react'
import { Logger } from '@/foundation/logger'
import { haptics } from '@/platform/haptics'
import { DrawnAnimation, type AnimationPlayer } from './DrawnAnimation'
import { RiveAnimation, type RiveAnimationHandle } from './RiveAnimation'

jest.mock('./DrawnAnimation', () => ({ DrawnAnimation: jest.fn(() => null) }))

/**
 * Commands to the player and calls to the owner share this list, so a test can check their order
 * among each other.
 */
const done: unknown[] = []
const note =
  (command: string) =>
  (...values: unknown[]) =>
    done.push([command, ...values])
const player: AnimationPlayer = {
  play: note('play'),
  pause: note('pause'),
  fireState: note('fire'),
  setInputValue: note('input'),
  setTextRunValue: note('text'),
}

/** Gives what the member's screen holds, and what the player reports to. */
function open(supportedInputs?: string[]) {
  // Empties the list in place, because every `note` writes to this same array.
  done.length = 0
  const ref = createRef<RiveAnimationHandle>()
  const source = { stateMachineName: 'Machine', url: 'https://media.test/calm', supportedInputs }
  render(<RiveAnimation ref={ref} source={source} onReady={note('ready')} onEvent={note('event')} />)
  // The mock attaches no ref, so the player is put in by hand. Without it `onPlay` would leave the
  // queue waiting.
  const drawn = jest.mocked(DrawnAnimation).mock.lastCall![0]
  ;(drawn.ref as RefObject<AnimationPlayer>).current = player
  return { handle: ref.current!, drawn }
}

test('what it is told before it plays comes in order, and then at once', () => {
  const { handle, drawn } = open()
  handle.setTextRunValue('remaining_time', '12:30')
  handle.fireState('enter_outro')
  expect(done).toEqual([])
  const early = [['text', 'remaining_time', '12:30'], ['fire', 'Machine', 'enter_outro'], ['ready']]
  drawn.onPlay()
  // The second call must change nothing: the queue is gone, so neither the commands nor `ready`
  // come again.
  drawn.onPlay()
  expect(done).toEqual(early)
  handle.pause()
  expect(done).toEqual([...early, ['pause']])
})

test('it takes only the inputs that the file knows', () => {
  const { handle, drawn } = open(['enter_intro'])
  drawn.onPlay()
  handle.fireState('enter_outro')
  handle.setInputValue('outro_progress', 1)
  handle.fireState('enter_intro')
  expect(done).toEqual([['ready'], ['fire', 'Machine', 'enter_intro']])
})

// Missing properties mean one light touch at once, a null type also falls back to light, and zero
// repetitions give none. In the last row 50 + 0, 1 and 2 times 250 makes 50, 300 and 550.
test.each([
  [undefined, [0], 'light'],
  [{ feedback_type: null, repetitions: 0 }, [], 'light'],
  [{ feedback_type: 'impactHeavy', delay: 50, repetitions: 3, interval: 250 }, [50, 300, 550], 'heavy'],
])('it turns the event with %j into touches', (properties, times, haptic) => {
  // Must come before `Date.now()`, so that the start and the touches are measured on the same fake
  // clock.
  jest.useFakeTimers()
  const felt: unknown[] = []
  const start = Date.now()
  const play = jest.spyOn(haptics, 'play').mockImplementation((name) => {
    felt.push([Date.now() - start, name])
  })
  const { drawn } = open()
  drawn.onEvent({ name: 'haptic_feedback_tap', properties })
  jest.advanceTimersByTime(1000)
  expect(felt).toEqual(times.map((time) => [time, haptic]))
  // Haptic events end in the component and don't reach `onEvent`.
  expect(done).toEqual([])
  play.mockRestore()
  jest.useRealTimers()
})

test('a broken animation counts as introduced', () => {
  const log = jest.spyOn(Logger, 'error').mockImplementation()
  const { drawn } = open()
  const error = new Error('No such file')
  drawn.onError(error)
  expect(log).toHaveBeenCalledWith('Rive error', { error })
  expect(done).toEqual([['event', { name: 'intro_done' }]])
  log.mockRestore()
})
