import { useRef } from 'react'
import { Platform, type ScrollViewProps } from 'react-native'
import type { ScreenScroll } from '@/design-system/screen/useScreenScrollViewProps'

/** How far down the member has come. A drag counts where the finger lifts, not where the page runs on to. */
export function useScrollDepth() {
  const heights = useRef({ view: 0, deepest: 0, content: 0 }).current
  const reach = (offset: number) => (heights.deepest = Math.max(heights.deepest, offset + heights.view))

  const scrollProps = {
    onLayout({ nativeEvent }) {
      heights.view = nativeEvent.layout.height
      reach(0)
    },
    onContentSizeChange: (_, height) => void (heights.content = height),
    onScrollEndDrag: ({ nativeEvent }) => void reach(nativeEvent.contentOffset.y),
  } satisfies ScrollViewProps
  // A browser has no drags.
  const onScroll = ({ scrollOffset }: ScreenScroll) => void reach(scrollOffset)

  return {
    scrollProps: Platform.OS === 'web' ? { ...scrollProps, onScroll } : scrollProps,
    /** In percent of the page, or nothing before it was measured. */
    getDepth: () =>
      heights.view && heights.content
        ? Math.min(100, Math.round((100 * heights.deepest) / heights.content))
        : undefined,
  }
}
