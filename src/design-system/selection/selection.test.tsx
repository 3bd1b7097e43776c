/*
 * Checks what the controls report when pressed and how far the row of pills scrolls. Handlers are
 * mocks, and the tests compare the calls they got. No real layout is needed, as a fake view gives
 * the measures.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Dimensions, ScrollView, View } from 'react-native'
import { Checkbox } from './Checkbox'
import { Pill } from './Pill'
import { PillsSelector } from './PillsSelector'
import { RadioInput } from './RadioInput'

test('a checkbox reports the opposite of its state, unless it is disabled', () => {
  const onChange = jest.fn()
  render(
    <View>
      <Checkbox label="Off" onChange={onChange} />
      <Checkbox label="On" checked onChange={onChange} />
      <Checkbox label="Locked" disabled onChange={onChange} />
    </View>,
  )
  // Three presses but two calls: the empty box reports true, the ticked one false, and the
  // disabled one nothing.
  for (const box of screen.getAllByRole('checkbox')) fireEvent.press(box)
  expect(onChange.mock.calls).toEqual([[true], [false]])
})

// The caller never passes a new `checked`, so the radio must look the same after the press, in
// both states.
test.each([true, false])('a pressed radio keeps showing what its caller says (%s)', (checked) => {
  const onPress = jest.fn()
  render(<RadioInput label="Monthly" checked={checked} onPress={onPress} />)
  fireEvent.press(screen.getByRole('radio'))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(screen.getByRole('radio', { checked })).toBeOnTheScreen()
})

// The row stands at 200. On the left, -30 - 16 = -46 leads to 154. On the right, a pill of 80 that
// starts 50 before the edge lacks 80 + 16 - 50 = 46, which leads to 246. In view, no scroll is
// expected.
test.each([
  ['cut off on the left', -30, [154]],
  ['in view', 100, []],
  ['cut off on the right', Dimensions.get('window').width - 50, [246]],
])('a pressed pill that is %s ends 16 inside the window', (_, left, offsets) => {
  const onPress = jest.fn()
  render(<PillsSelector autoScroll pills={[{ label: 'Sleep', onPress }]} />)
  const scroller = screen.UNSAFE_getByType(ScrollView)
  const scrollTo = jest.mocked((scroller.instance as ScrollView).scrollTo).mockClear()
  fireEvent.scroll(scroller, { nativeEvent: { contentOffset: { x: 200 } } })

  const view = { measureInWindow: (report: (...box: number[]) => void) => report(left, 0, 80, 32) }
  // Fired on `Pill` itself, so the fake view arrives as the argument of its `onPress`.
  fireEvent.press(screen.UNSAFE_getByType(Pill), view)
  expect(scrollTo.mock.calls).toEqual(offsets.map((x) => [{ x, animated: true }]))
  expect(onPress).toHaveBeenCalledWith(view)
})
