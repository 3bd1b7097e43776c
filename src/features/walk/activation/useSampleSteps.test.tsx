import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { useSampleSteps } from './useSampleSteps'

afterEach(() => jest.useRealTimers())

test('the sample day runs in a circle while its page is in front, and starts afresh on each return', () => {
  jest.useFakeTimers()
  const drawn: number[] = []
  function Page() {
    drawn.push(useSampleSteps())
    return null
  }
  const { Navigator, Screen } = createNativeStackNavigator<{ Page: undefined; Next: undefined }>()
  const pages = createNavigationContainerRef<{ Page: undefined; Next: undefined }>()
  render(
    <NavigationContainer ref={pages}>
      <Navigator>
        <Screen name="Page" component={Page} />
        <Screen name="Next">{() => null}</Screen>
      </Navigator>
    </NavigationContainer>,
  )
  const pass = (ticks: number) => act(() => jest.advanceTimersByTime(750 * ticks))

  for (let tick = 0; tick < 6; tick++) pass(1)
  expect(drawn.filter((steps, index) => steps !== drawn[index - 1])).toEqual([
    0, 2500, 5000, 7500, 9999, 0, 2500,
  ])

  act(() => pages.navigate('Next'))
  const count = drawn.length
  pass(10)
  expect(drawn).toHaveLength(count)

  act(() => pages.goBack())
  expect(drawn.at(-1)).toBe(0)
})
