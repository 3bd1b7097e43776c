import { createNavigationContainerRef } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Modal, Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { enableFreeze } from 'react-native-screens'
import { BottomSheet } from '@/design-system'
import { createBottomTabNavigator, NavigationContainer } from '@/shared/common-mobile/navigation/navigators'

const navigation = createNavigationContainerRef<Record<string, undefined>>()
const insets = { top: 0, right: 0, bottom: 0, left: 0 }
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets }
const Tabs = createBottomTabNavigator()
const pause = (ms: number) => act(async () => new Promise((done) => setTimeout(done, ms)))

function Home() {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <Text onPress={() => setIsOpen(true)}>open</Text>
      <BottomSheet.Modal visible={isOpen} title="A sheet" onClose={() => setIsOpen(false)} />
    </>
  )
}
const Other = () => <Text>other</Text>

test('a sheet doesn’t stay above a tab to which a notification leads', async () => {
  enableFreeze()
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer ref={navigation}>
        <Tabs.Navigator screenOptions={{ headerShown: false }}>
          <Tabs.Screen name="Home" component={Home} />
          <Tabs.Screen name="Other" component={Other} />
        </Tabs.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  )
  fireEvent.press(screen.getByText('open'))
  await pause(400)
  await act(async () => navigation.navigate('Other'))
  await pause(1000)
  expect(screen.UNSAFE_queryAllByType(Modal)).toHaveLength(0)
})
