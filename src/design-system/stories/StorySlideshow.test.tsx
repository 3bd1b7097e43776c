import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo, Text } from 'react-native'
import { StorySlideshow, type StorySlideshowProps } from './StorySlideshow'

const items = [{ content: <Text>One</Text>, duration: 1000 }, { content: <Text>Two</Text> }]
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

async function play(props: Partial<StorySlideshowProps> = {}, hasScreenReader = false) {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(hasScreenReader)
  const heard = { onSlideChange: jest.fn(), onComplete: jest.fn(), onBack: jest.fn() }
  render(<StorySlideshow items={items} {...heard} {...props} />)
  await act(async () => {})
  return heard
}

function press(side: 'back' | 'on', milliseconds = 50) {
  const zone = screen.getAllByRole('button')[side === 'back' ? 0 : 1]!
  fireEvent(zone, 'pressIn')
  wait(milliseconds)
  fireEvent(zone, 'pressOut')
  fireEvent.press(zone)
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('holding keeps the slide and the time that it has left', async () => {
  const { onSlideChange, onComplete } = await play()
  wait(600)
  press('on', 5000)
  wait(399)
  expect(onSlideChange).not.toHaveBeenCalled()
  wait(1)
  expect(onSlideChange.mock.calls).toEqual([[1, true]])
  wait(4000)
  expect(onComplete.mock.calls).toEqual([[false]])
})

test.each([0, 10_000])(
  'a tap completes a story that waits on its last slide, %i ms into it',
  async (time) => {
    const { onSlideChange, onComplete, onBack } = await play({ pauseOnLastItem: true })
    press('back')
    press('on')
    wait(time)
    expect(onComplete).not.toHaveBeenCalled()
    press('on')
    expect(onBack).toHaveBeenCalledTimes(1)
    expect(onSlideChange.mock.calls).toEqual([[1, false]])
    expect(onComplete.mock.calls).toEqual([[true]])
  },
)

test('with a screen reader nothing moves by itself, and a slow press counts', async () => {
  await play({}, true)
  wait(10_000)
  expect(screen.getByText('One')).toBeOnTheScreen()
  press('on', 1000)
  expect(screen.getByText('Two')).toBeOnTheScreen()
})

test('the first slide offers a way back only where it leads somewhere', async () => {
  await play({ onBack: undefined })
  expect(screen.getAllByRole('button')).toHaveLength(1)
  fireEvent.press(screen.getByRole('button'))
  expect(screen.getAllByRole('button')).toHaveLength(2)
})
