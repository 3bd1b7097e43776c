import type {
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigationProp,
  BottomTabNavigatorProps,
} from '@react-navigation/bottom-tabs'
import {
  BaseNavigationContainer,
  createNavigatorFactory,
  StackRouter,
  TabRouter,
  useNavigation,
  useNavigationBuilder,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type StackRouterOptions,
  type TabActionHelpers,
  type TabNavigationState,
  type TabRouterOptions,
} from '@react-navigation/native'
import type {
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack'
import { useEffect, useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type * as kits from './navigators'

// To a browser the kits' navigators would bring headers, tab bars and transitions that we never show, and their
// container would bring what keeps the page's address in step.

interface LayerProps {
  /** Something opaque lies above it. */
  isHidden: boolean
  isInFront: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A covered screen keeps its state. Below a sheet it can still be seen, and the sheet holds the focus. */
const Layer = ({ isHidden, isInFront, style, children }: LayerProps) => (
  <View aria-hidden={!isInFront} style={[styles.layer, style, isHidden && styles.hidden]}>
    {children}
  </View>
)

function StackNavigator(props: NativeStackNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props)

  // A press on the open tab leads back to its first screen, unless another listener prevents it.
  const holder = useNavigation<BottomTabNavigationProp<ParamListBase>>()
  useEffect(
    () =>
      holder.addListener('tabPress', (press) => {
        if (!holder.isFocused()) return
        requestAnimationFrame(() => {
          if (!press.defaultPrevented && navigation.getState().index > 0) navigation.popToTop()
        })
      }),
    [holder, navigation],
  )

  const screens = state.routes.flatMap(({ key }) => descriptors[key] ?? [])
  const lowestShown = screens.findLastIndex(({ options }) => options.presentation !== 'transparentModal')
  return render(
    <View style={styles.whole}>
      {screens.map((screen, index) => (
        <Layer
          key={screen.route.key}
          isHidden={index < lowestShown}
          isInFront={index === state.index}
          style={screen.options.contentStyle}
        >
          {screen.render()}
        </Layer>
      ))}
    </View>,
  )
}

function TabNavigator({ tabBar, ...props }: BottomTabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, props)
  const insets = useSafeAreaInsets()
  const open = state.routes[state.index]?.key ?? ''
  const [opened, setOpened] = useState([open])
  if (!opened.includes(open)) setOpened([...opened, open])

  return render(
    <View style={styles.whole}>
      <View style={styles.whole}>
        {state.routes
          .filter(({ key }) => opened.includes(key))
          .map(({ key }) => (
            <Layer key={key} isHidden={key !== open} isInFront={key === open}>
              {descriptors[key]?.render()}
            </Layer>
          ))}
      </View>
      {tabBar?.({ state, descriptors, navigation, insets })}
    </View>,
  )
}

export const NavigationContainer = BaseNavigationContainer as typeof kits.NavigationContainer
export const createNativeStackNavigator: typeof kits.createNativeStackNavigator =
  createNavigatorFactory(StackNavigator)
export const createBottomTabNavigator: typeof kits.createBottomTabNavigator =
  createNavigatorFactory(TabNavigator)

const styles = StyleSheet.create({
  whole: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
  // Without a box, lists would lose how far they were scrolled.
  hidden: { visibility: 'hidden' } as ViewStyle,
})
