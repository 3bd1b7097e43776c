import { NavigationContext } from '@react-navigation/native'
import { createContext, use, useCallback, useSyncExternalStore, type ReactNode } from 'react'
import { Platform } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

// The libraries' own hooks throw without a provider, and the showcase and most tests have none.

export function useIsRouteFocused() {
  const navigation = use(NavigationContext)
  const subscribe = useCallback(
    (onChange: () => void) => {
      // A page that leads on as it opens can cover this one without a "blur": then only the state tells.
      const stops = (['focus', 'blur', 'state'] as const).map((event) =>
        navigation?.addListener(event, onChange),
      )
      return () => stops.forEach((stop) => stop?.())
    },
    [navigation],
  )
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
}

export function useGoBack() {
  const navigation = use(NavigationContext)
  return () => {
    if (navigation?.isFocused() && navigation.canGoBack()) navigation.goBack()
  }
}

/**
 * Whether the page around lies in front, and what is pressed there counts. A page that is closing or just being covered
 * can still be pressed, such as by the second tap of a double one.
 */
export const IsInFrontContext = createContext<() => boolean>(() => true)

/** What the app says of a whole page, below its bar. */
export const PageNoticeContext = createContext<ReactNode>(null)

export const useInsets = () => use(SafeAreaInsetsContext) ?? { top: 0, bottom: 0 }

export type Edges = readonly ('top' | 'bottom' | 'left' | 'right')[]

/** Keeps clear of the safe area at the top and the bottom, by `least` where the device has no inset. */
export function useEdgePadding(edges: Edges, least: number) {
  const { top, bottom } = useInsets()
  // Android's may be a bar with buttons, and ours can't stand right on it. An iPhone's leaves room by itself.
  const foot = Platform.OS === 'android' ? bottom + least : Math.max(bottom, least)
  return {
    ...(edges.includes('top') && { paddingTop: Math.max(top, least) }),
    ...(edges.includes('bottom') && { paddingBottom: foot }),
  }
}
