import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { RefreshControl, StyleSheet, type FlatList, type ScrollView } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Heading } from '../typography/Heading'
import { HeadingNext } from '../typography/HeadingNext'
import { Text } from '../typography/Text'
import { collapsedFactor, layouts, transformAt, travel } from './gradientDiscs'
import { ScreenFlatList } from './lists'
import { Screen } from './Screen'

const list = () => screen.getByTestId('list')
const scrollTo = (y: number, view = list()) =>
  fireEvent.scroll(view, {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 390, height: 2000 },
      layoutMeasurement: { width: 390, height: 500 },
    },
  })
const layOut = (view: ReturnType<typeof list>, y: number, height: number) =>
  fireEvent(view, 'layout', { nativeEvent: { layout: { x: 0, y, width: 390, height } } })

afterEach(() => jest.useRealTimers())

test('the bar takes over once the title has scrolled away, and a carousel has no say in it', () => {
  const onBack = jest.fn()
  const onScroll = jest.fn()
  render(
    <Screen.Container>
      <Screen.Nav title="Bar" hideItemsWhenScrolled leftItem={<Screen.BackButton onPress={onBack} />} />
      <Screen.ScrollView testID="list" onScroll={onScroll}>
        <Screen.Title title="Claims" />
        <Screen.ScrollView testID="carousel" horizontal />
      </Screen.ScrollView>
    </Screen.Container>,
  )
  layOut(screen.getByText('Claims'), 20, 100)
  scrollTo(119)
  expect(screen.queryByText('Bar')).toBeNull()
  fireEvent.press(screen.getByTestId('back_button'))

  scrollTo(120)
  scrollTo(0, screen.getByTestId('carousel'))
  expect(screen.getByText('Bar')).toBeVisible()
  expect(screen.getAllByRole('heading')).toHaveLength(1)
  fireEvent.press(screen.getByTestId('back_button'))
  expect(onBack).toHaveBeenCalledTimes(1)

  scrollTo(500)
  expect(onScroll).toHaveBeenLastCalledWith({ scrollOffset: 500, scrollPercent: 0.5 })
})

test.each([
  <HeadingNext key="" level="h1" size="md">
    Claims
  </HeadingNext>,
  <Heading key="" aria-level={1} variant="md">
    Claims
  </Heading>,
])('a title of the content takes the place of the bar’s (%#)', (title) => {
  render(
    <Screen.Container>
      <Screen.Nav alwaysShowTitle title="Help" />
      {title}
    </Screen.Container>,
  )
  expect(screen.getByRole('heading')).toHaveTextContent('Claims')
})

test('an inverted screen counts from the end of its list, and its title leads there', () => {
  const scrollRef = createRef<FlatList<never>>()
  render(
    <Screen.Container inverted>
      <Screen.Nav title="Chat" />
      <ScreenFlatList testID="list" inverted data={[]} renderItem={null} scrollRef={scrollRef} />
    </Screen.Container>,
  )
  layOut(list(), 0, 500)
  fireEvent(list(), 'contentSizeChange', 390, 2000)
  const toEnd = jest.spyOn(scrollRef.current!, 'scrollToEnd')
  fireEvent.press(screen.getByRole('heading', { name: 'Chat' }))
  expect(toEnd).toHaveBeenCalled()
  scrollTo(1500)
  expect(screen.getByText('Chat')).not.toBeVisible()
})

test.each([
  [0, {}, { paddingBottom: 8 }],
  [34, { edges: ['top', 'bottom'] }, { paddingTop: 47, paddingBottom: 34 }],
  [34, { edges: [] }, {}],
  [34, { contentContainerStyle: { paddingBottom: 2 } }, { paddingBottom: 2 }],
] as const)('with an inset of %d, %j pads the content by %j', (bottom, props, padding) => {
  render(
    <SafeAreaInsetsContext value={{ top: 47, bottom, left: 0, right: 0 }}>
      <Screen.ScrollView testID="list" {...props} />
    </SafeAreaInsetsContext>,
  )
  expect(StyleSheet.flatten(list().props.contentContainerStyle)).toEqual(padding)
})

test('a scroll view refreshes, pins its sticky child and hands itself to its caller', () => {
  const onRefresh = jest.fn()
  const scrollRef = createRef<ScrollView>()
  render(
    <Screen.ScrollView testID="list" {...{ onRefresh, scrollRef }}>
      {null}
      <Text>Above</Text>
      <Screen.Sticky />
    </Screen.ScrollView>,
  )
  screen.UNSAFE_getByType(RefreshControl).props.onRefresh()
  expect(onRefresh).toHaveBeenCalled()
  expect(list().props.stickyHeaderIndices).toEqual([1])
  expect(scrollRef.current).toHaveProperty('scrollToEnd')
})

test('the recycling list arrives with its rows', async () => {
  render(<Screen.FlashList data={['Dentist']} renderItem={({ item }) => <Text>{item}</Text>} />)
  await screen.findByText('Dentist', {}, { timeout: 10_000 })
}, 15_000)

test('a disc never jumps: its loop closes, and an alternating one turns back', () => {
  for (const { path } of layouts.fullscreen.circles) {
    const { animationName } = travel(path, 5000)
    expect(JSON.stringify(animationName['100%'])).toBe(JSON.stringify(animationName['0%']))
  }
  const path = { duration: 1000, startAngle: 0, clockwise: true, alternate: true }
  expect(transformAt(path, 1100)).toEqual(transformAt(path, 900))
  expect([collapsedFactor(1000), collapsedFactor(64)]).toEqual([0.45, 0.25])
})

test('gradients take turns, and only the two of a fade are drawn', () => {
  jest.useFakeTimers()
  render(<Screen.MultiGradient variants={['pink-to-blue-fullscreen', 'unknown']} />)
  const after = (seconds: number) => {
    act(() => jest.advanceTimersByTime(seconds * 1000))
    return screen.UNSAFE_getAllByProps({ animated: true }).flatMap(({ props }) => props.variant ?? [])
  }
  expect(after(12)).toEqual(['pink-to-blue-fullscreen'])
  expect(after(1)).toEqual(['pink-to-blue-fullscreen', 'unknown'])
  expect(after(5)).toEqual(['unknown'])
  expect(after(8)).toEqual(['unknown', 'pink-to-blue-fullscreen'])
})
