import { createContext, use, useLayoutEffect, useMemo, useState, useSyncExternalStore } from 'react'
import { Animated, Platform } from 'react-native'
import { observable } from '@/foundation/observable'
import { scrollToEnd, scrollToTop, type ScrollRef } from './scrolling'

const unmeasured = { scrollOffset: 0, titleBottomY: 0, scrollViewHeight: 0, contentSizeHeight: 0, titles: 0 }
export type ScreenMeasures = typeof unmeasured

// The measures change with every frame of a scroll, so they stay out of React's state.
function createMeasures() {
  const { get, set, subscribe } = observable(unmeasured)
  return { get, set: (change: Partial<ScreenMeasures>) => set({ ...get(), ...change }), subscribe }
}

export interface ScreenContextValue {
  fullscreen: boolean
  /** The list is drawn bottom-up, as in a chat. */
  inverted: boolean
  scrollRef: ScrollRef
  /** For styles that follow the scroll. */
  scrollOffset: Animated.Value
  measures: ReturnType<typeof createMeasures>
  onTitlePress: () => void
}

export const ScreenContext = createContext<ScreenContextValue | null>(null)

export function useNewScreenContext(fullscreen: boolean, inverted: boolean): ScreenContextValue {
  const [lasting] = useState(() => ({
    scrollRef: { current: null } as ScrollRef,
    scrollOffset: new Animated.Value(0, { useNativeDriver: Platform.OS !== 'web' }),
    measures: createMeasures(),
  }))
  return useMemo(() => {
    const onTitlePress = () => (inverted ? scrollToEnd : scrollToTop)(lasting.scrollRef)
    return { ...lasting, fullscreen, inverted, onTitlePress }
  }, [lasting, fullscreen, inverted])
}

/** Outside a `Screen.Container` each caller gets a context of its own. */
export function useScreenContext() {
  const own = useNewScreenContext(true, false)
  return use(ScreenContext) ?? own
}

/** Draws again only when the answer changes. */
export function useScreenMeasure<Answer>(ask: (measures: ScreenMeasures) => Answer) {
  const { measures } = useScreenContext()
  return useSyncExternalStore(measures.subscribe, () => ask(measures.get()))
}

/** For a heading that is the page's title: the one in the bar then is no heading. */
export function useContentTitle(isTitle: boolean) {
  const measures = use(ScreenContext)?.measures
  useLayoutEffect(() => {
    if (!isTitle || !measures) return
    measures.set({ titles: measures.get().titles + 1 })
    return () => measures.set({ titles: measures.get().titles - 1 })
  }, [measures, isTitle])
}

export function isPastTitle(measures: ScreenMeasures, inverted: boolean) {
  const { scrollOffset, titleBottomY, scrollViewHeight, contentSizeHeight } = measures
  const fromTop = inverted ? contentSizeHeight - scrollOffset - scrollViewHeight : scrollOffset
  return fromTop >= Math.max(titleBottomY, 1)
}
