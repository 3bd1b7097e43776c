import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { useRoute } from '@react-navigation/native'
import { createBottomTabNavigator } from './navigators'
import { TabBar, type TabLook } from './TabBar'
import { useScreensIn } from './screens'

const Bottom = createBottomTabNavigator()

interface Props {
  /** The look of each tab, by its route, in the order of the bar. */
  tabs: Record<string, TabLook>
  first?: string
}

/** The bottom tabs of all routes that are `in` the route that draws it. A tab loads when first opened. */
export function Tabs({ tabs, first }: Props) {
  const { router, screens } = useScreensIn(useRoute().name)
  const shown = Object.keys(tabs).flatMap((name) => screens.filter((screen) => screen.name === name))
  return (
    <Bottom.Navigator
      initialRouteName={first}
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false }}
      tabBar={(props: BottomTabBarProps) => <TabBar {...props} tabs={tabs} />}
      UNSTABLE_router={router}
    >
      {shown.map(({ name, component }) => (
        <Bottom.Screen key={name} name={name} component={component} />
      ))}
    </Bottom.Navigator>
  )
}
