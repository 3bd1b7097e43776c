import { useEffect, useRef } from 'react'
import { Platform, type NativeScrollEvent, type NativeSyntheticEvent, type ViewStyle } from 'react-native'
import { useLatest } from '@/foundation/hooks'

// A browser doesn't say when a swipe has come to rest: a pause this long tells it everywhere.
const REST_MS = 150

/** A browser knows no `snapToInterval`: it takes `scrollSnapType` for the row and `scrollSnapAlign` for its parts. */
export const inBrowser = (css: object) => (Platform.OS === 'web' ? (css as ViewStyle) : undefined)

/** For a `ScrollView` that rests only on one of its parts, which are all `size` wide, and then tells which. */
export function useSnappingRow(size: number, onRest: (place: number) => void) {
  const restAt = useLatest((x: number) => onRest(Math.round(x / size)))
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { x } = nativeEvent.contentOffset
    clearTimeout(timer.current)
    timer.current = setTimeout(() => restAt.current(x), REST_MS)
  }

  return {
    horizontal: true,
    snapToInterval: size,
    decelerationRate: 'fast',
    showsHorizontalScrollIndicator: false,
    scrollEventThrottle: 50,
    onScroll,
  } as const
}
