import { createNavigationContainerRef, useIsFocused } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import * as phone from './navigators'
import * as browser from './navigators.web'
import { defaultStackScreenOptions, sheetStackScreenOptions } from './screenOptions'
import { TabBar } from './TabBar'

const navigation = createNavigationContainerRef<Record<string, undefined>>()
const go = (name: string) => act(async () => navigation.navigate(name))
const back = () => act(async () => navigation.goBack())

function Counter() {
  const [count, setCount] = useState(0)
  const isFocused = useIsFocused()
  return (
    <Text
      onPress={() => setCount(count + 1)}
    >{`pressed ${count}, ${isFocused ? 'in front' : 'covered'}`}</Text>
  )
}
const Second = () => <Text>second</Text>
const Sheet = () => <Text>sheet</Text>

const insets = { top: 0, right: 0, bottom: 0, left: 0 }
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets }

describe.each([
  ['phone', phone],
  ['browser', browser],
])('the navigators of a %s', (_, navigators) => {
  const { NavigationContainer, createBottomTabNavigator, createNativeStackNavigator } = navigators
  const Stack = createNativeStackNavigator()
  const Tabs = createBottomTabNavigator()
  const Home = () => (
    <Stack.Navigator screenOptions={defaultStackScreenOptions}>
      <Stack.Screen name="Counter" component={Counter} />
      <Stack.Screen name="Second" component={Second} />
      <Stack.Screen name="Sheet" component={Sheet} options={sheetStackScreenOptions} />
    </Stack.Navigator>
  )
  const tabs = { Home: { label: 'Home', icon: 'Home' }, Other: { label: 'Other', icon: 'Card' } } as const

  beforeEach(async () => {
    render(
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer ref={navigation}>
          <Tabs.Navigator
            screenOptions={{ headerShown: false }}
            tabBar={(props) => <TabBar {...props} tabs={tabs} />}
          >
            <Tabs.Screen name="Home" component={Home} />
            <Tabs.Screen name="Other" component={Second} />
          </Tabs.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>,
    )
    fireEvent.press(screen.getByText(/pressed 0/))
  })

  test('a covered screen keeps its state, and screen readers don’t find it', async () => {
    for (const name of ['Second', 'Other']) {
      await go(name)
      expect(screen.queryByText(/pressed/)).toBeNull()
      await back()
      screen.getByText('pressed 1, in front')
    }
    await go('Sheet')
    screen.getByText('pressed 1, covered', { includeHiddenElements: true })
  })

  test('a press on the open tab leads back to its first screen', async () => {
    await go('Second')
    fireEvent.press(screen.getByRole('tab', { name: 'Home' }))
    await screen.findByText('pressed 1, in front')

    // There, another press asks nothing of the navigators around it.
    const complaint = jest.spyOn(console, 'error')
    fireEvent.press(screen.getByRole('tab', { name: 'Home' }))
    await act(async () => new Promise(requestAnimationFrame))
    expect(complaint).not.toHaveBeenCalled()
  })
})
