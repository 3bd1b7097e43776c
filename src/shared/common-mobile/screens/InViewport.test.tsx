import { NavigationContext } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { Dimensions, View } from 'react-native'
import { InViewport } from './InViewport'

afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test('it reports each change once, only for the whole view, and nothing for a return to its screen', () => {
  jest.useFakeTimers()
  const { height } = Dimensions.get('window')
  let top = height - 50
  jest
    .spyOn(View.prototype as View, 'measureInWindow')
    .mockImplementation((answer) => answer(0, top, 100, 100))
  const listeners: Record<string, () => void> = {}
  const navigation = {
    isFocused: () => true,
    addListener(event: string, listener: () => void) {
      listeners[event] = listener
      return () => {}
    },
  }
  const onChange = jest.fn()
  render(
    <NavigationContext value={navigation as never}>
      <InViewport onChange={onChange} />
    </NavigationContext>,
  )
  function scrollTo(place: number) {
    top = place
    act(() => jest.advanceTimersByTime(1000))
  }

  scrollTo(0)
  listeners.blur?.()
  scrollTo(-500)
  top = 0
  listeners.focus?.()
  scrollTo(10)
  expect(onChange.mock.calls).toEqual([[true]])
  scrollTo(-1)
  expect(onChange.mock.calls).toEqual([[true], [false]])
})
