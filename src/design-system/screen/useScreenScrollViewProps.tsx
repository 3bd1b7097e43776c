import { useCallback, useImperativeHandle, useRef, type Ref } from 'react'
import { Platform, StyleSheet, type ScrollViewProps } from 'react-native'
import { useT } from '../texts/useT'
import { useThemeConfig } from '../theme/OndrelProvider'
import { baseNumber } from '../tokens/sizes'
import { PullToRefresh } from './PullToRefresh'
import { useScreenContext, useScreenMeasure } from './ScreenContext'
import type { Scroller } from './scrolling'
import { useEdgePadding, type Edges } from './surroundings'

export interface ScreenScroll {
  scrollOffset: number
  /** The share of the content that has come into view: 1 at the bottom. */
  scrollPercent: number
}

interface OwnProps<View> {
  /** The safe-area edges that the content keeps clear of. */
  edges?: Edges
  scrollRef?: Ref<View>
  onScroll?: (scroll: ScreenScroll) => void
  /** Turns on pull to refresh. */
  onRefresh?: (() => void) | null
  refreshing?: boolean | null
}

export type ScreenScrollProps<Props, View> = Omit<Props, keyof OwnProps<View>> & OwnProps<View>

type Read =
  | 'role'
  | 'aria-label'
  | 'contentContainerStyle'
  | 'horizontal'
  | 'onLayout'
  | 'onContentSizeChange'
  | 'refreshControl'

/** What the five scroll views of a screen lay over their caller's props. */
export function useScreenScrollViewProps<View extends Scroller>(
  props: Pick<ScrollViewProps, Read> & OwnProps<View>,
) {
  const { edges = ['bottom'], horizontal, refreshControl, onRefresh, refreshing } = props
  const { scrollRef, scrollOffset, measures } = useScreenContext()
  const { lightScrollIndicators } = useThemeConfig().components.ScrollView
  const t = useT()
  const padding = useEdgePadding(edges, 2 * baseNumber)
  const overflows = useScreenMeasure((now) => now.contentSizeHeight > now.scrollViewHeight)
  // A carousel inside a screen is not what its bar and its gradient follow.
  const report = horizontal ? undefined : measures.set

  const view = useRef<View>(null)
  useImperativeHandle(props.scrollRef, () => view.current!)
  const ref = useCallback(
    (mounted: View | null) => {
      if (!horizontal && (mounted || scrollRef.current === view.current)) scrollRef.current = mounted
      view.current = mounted
    },
    [scrollRef, horizontal],
  )

  const refresh = refreshControl?.props ?? (onRefresh && { onRefresh, refreshing: Boolean(refreshing) })
  const shared = {
    refreshControl: refresh ? <PullToRefresh {...refresh} /> : undefined,
    contentContainerStyle: StyleSheet.flatten([padding, props.contentContainerStyle]),
    indicatorStyle: lightScrollIndicators ? 'white' : 'default',
    // Without any inset, iOS sometimes draws the indicator in the middle of the screen.
    scrollIndicatorInsets: { right: Number.MIN_VALUE },
    scrollEventThrottle: 16,
    // Keys scroll what has the focus. Without a name of its own, a screen reader would read out all that is in it.
    ...(Platform.OS === 'web' &&
      (horizontal || overflows) && {
        tabIndex: 0 as const,
        role: props.role ?? 'group',
        'aria-label': props['aria-label'] ?? t('ondrel:ScrollView.content'),
      }),
    onScroll({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) {
      report?.({ scrollOffset: contentOffset.y })
      if (report) scrollOffset.setValue(contentOffset.y)
      props.onScroll?.({
        scrollOffset: contentOffset.y,
        scrollPercent: contentSize.height
          ? (layoutMeasurement.height + contentOffset.y) / contentSize.height
          : 1,
      })
    },
    onLayout(event) {
      report?.({ scrollViewHeight: event.nativeEvent.layout.height })
      props.onLayout?.(event)
    },
    onContentSizeChange(width, height) {
      report?.({ contentSizeHeight: height })
      props.onContentSizeChange?.(width, height)
    },
  } satisfies ScrollViewProps

  return { ...shared, ref, edges: undefined, scrollRef: undefined, onRefresh: undefined }
}
