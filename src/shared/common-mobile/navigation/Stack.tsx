import { useNavigation, useRoute } from '@react-navigation/native'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { use, useCallback, useLayoutEffect, useRef, useState } from 'react'
import { useCountryApp } from '../app/CountryApp'
import { createNativeStackNavigator } from './navigators'
import { firstRoute } from './routes'
import {
  defaultStackScreenOptions,
  modalStackScreenOptions,
  optionsAt,
  sheetStackScreenOptions,
} from './screenOptions'
import { ScreensContext, useScreensIn } from './screens'
import { HoldFlowContext } from './usePreventNavigatingBack'

const Native = createNativeStackNavigator()
const presentations = { modal: modalStackScreenOptions, sheet: sheetStackScreenOptions }

const useNone = (): readonly string[] => []

interface StackProps {
  first?: string
  /** For all screens: a route's own options win. */
  screenOptions?: NativeStackNavigationOptions
}

type NavigatorProps = ReturnType<typeof useScreensIn> & StackProps & { edition?: string }

function Navigator({ router, screens, first, screenOptions, edition }: NavigatorProps) {
  const isSheet = (name: string) => screens.some((screen) => screen.name === name && screen.as === 'sheet')
  return (
    <Native.Navigator
      initialRouteName={first}
      screenOptions={{ ...defaultStackScreenOptions, ...screenOptions }}
      UNSTABLE_router={router}
    >
      {screens.map(({ name, component, as, options, getId }) => (
        <Native.Screen
          key={name}
          name={name}
          navigationKey={edition}
          component={component}
          options={({ navigation, route }) => ({
            ...optionsAt(route, navigation.getState().routes, isSheet),
            ...(as && presentations[as]),
            ...options,
          })}
          getId={getId && (({ params }) => getId(params ?? {}))}
        />
      ))}
    </Native.Navigator>
  )
}

/** Keeps the flow from being swiped away for as long as one of its pages refuses to be left. */
function useHoldFlow(name: string) {
  const navigation = useNavigation()
  const refusing = useRef(0)
  const neverSwiped = use(ScreensContext)?.table.get(name)?.options?.gestureEnabled === false

  return useCallback(() => {
    const count = (change: 1 | -1) => {
      refusing.current += change
      navigation.setOptions({ gestureEnabled: !neverSwiped && refusing.current === 0 })
    }
    count(1)
    return () => count(-1)
  }, [navigation, neverSwiped])
}

/** The stack of all routes that are `in` the route that draws it. The first of them opens, unless `first` says. */
export function Stack(props: StackProps) {
  const { name } = useRoute()
  const holdFlow = useHoldFlow(name)
  const screens = useScreensIn(name)
  // Drawn together with its route, it wouldn't tell the stack around it which page is open, as long as that is the first.
  const [isRouteDrawn, setIsRouteDrawn] = useState(false)
  // oxlint-disable-next-line react/set-state-in-effect
  useLayoutEffect(() => setIsRouteDrawn(true), [])
  return (
    <HoldFlowContext value={holdFlow}>
      {isRouteDrawn && <Navigator {...screens} {...props} />}
    </HoldFlowContext>
  )
}

/** Signing in or out closes every screen, also those that exist in both states. */
export function RootStack({ signedIn }: { signedIn: boolean }) {
  const { router, screens } = useScreensIn()
  const { useEntitlements = useNone } = useCountryApp()
  const entitlements = useEntitlements()
  const audience = signedIn ? 'signedIn' : 'signedOut'
  const first = firstRoute(signedIn)
  // The router keeps the `initialRouteName` of its first render: after a change it opens the head of the list.
  const offered = screens
    .filter(({ when }) => when === audience || when === 'always')
    .filter(({ onlyWith }) => onlyWith?.some((one) => entitlements.includes(one)) ?? true)
    .sort((a, b) => Number(b.name === first) - Number(a.name === first))
  return <Navigator router={router} screens={offered} first={first} edition={audience} />
}
