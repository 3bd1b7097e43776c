/*
 * Checks with fake timers that the title versions take turns and start over after the last, and
 * that a plain title stays.
 */
import { act, render, screen } from '@testing-library/react-native'
import { DynamicButton } from './DynamicButton'

test.each([
  [
    ['sleep', 'back', 'skin'],
    ['sleep', 'back', 'skin', 'sleep'],
  ],
  [undefined, ['Ask us', 'Ask us']],
])('with the titles %j it shows %j in turn', (titles, shown) => {
  jest.useFakeTimers()
  render(
    <DynamicButton
      title="Ask us"
      subtitle=""
      titleVersions={titles?.map((title) => ({ title }))}
      onPress={() => {}}
    />,
  )
  for (const title of shown) {
    // Matches only the end, since a fixed first part precedes each version.
    expect(screen.getByText(new RegExp(`${title}$`))).toBeTruthy()
    act(() => jest.advanceTimersByTime(2000))
  }
  jest.useRealTimers()
})
