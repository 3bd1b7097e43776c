import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ScrollView, StyleSheet } from 'react-native'
import { MotionView } from '../motion/MotionView'
import { TabList } from './TabList'

const items = [
  { title: 'Care' },
  { title: 'Documents', withBadge: true },
  { title: 'Transfers', kind: 'money' },
]
const tab = (name: string) => screen.getByRole('tab', { name })
const layout = (x: number, width: number) => ({ nativeEvent: { layout: { x, width, height: 48 } } })

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a press shows at once, is reported a turn later, and then the caller decides', () => {
  const onPress = jest.fn()
  render(<TabList items={items} selectedIndex={0} onPress={onPress} />)
  fireEvent.press(tab('Care'))
  act(() => jest.advanceTimersByTime(1))
  fireEvent.press(tab('Transfers'))
  expect(tab('Transfers')).toBeSelected()
  expect(onPress).not.toHaveBeenCalled()

  act(() => jest.advanceTimersByTime(1))
  expect(onPress.mock.calls).toEqual([[2, items[2]]])
  expect(tab('Care')).toBeSelected()
})

test('the indicator lies under the selected tab, which is scrolled to the middle', () => {
  const list = (index: number) => <TabList items={items} selectedIndex={index} onPress={jest.fn()} />
  render(list(-1))
  const scroller = screen.UNSAFE_getByType(ScrollView)
  fireEvent(scroller, 'layout', layout(0, 200))
  fireEvent(screen.UNSAFE_getByProps({ role: 'tablist' }), 'layout', layout(8, 324))
  for (const each of screen.getAllByRole('tab')) fireEvent(each, 'layout', layout(0, 100))
  expect(screen.UNSAFE_queryByType(MotionView)).toBeNull()

  screen.rerender(list(1))
  expect(StyleSheet.flatten(screen.UNSAFE_getByType(MotionView).props.style)).toMatchObject({
    left: 112,
    width: 100,
  })
  expect(scroller.instance.scrollTo).toHaveBeenLastCalledWith({ x: 70, animated: true })
  expect(tab('Documents, something new')).toBeSelected()
})
