/*
 * Shows a list of pills, wrapped over several lines or in one row that scrolls sideways. The
 * scrolling row keeps its offset in a ref, and with `autoScroll` a pressed pill is measured in the
 * window. `reveal` adds the missing distance to that offset, because `scrollTo` takes a position
 * in the content and not a step.
 */
import { useRef } from 'react'
import { Dimensions, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useReducedMotion } from '../motion/useReducedMotion'
import { baseNumber, minimumTouchSize, screenHorizontalPadding as MARGIN } from '../tokens/sizes'
import { Pill, type PillProps } from './Pill'

export interface PillsSelectorProps {
  pills: readonly PillProps[]
  /** For the pills that don't set their own. */
  size?: PillProps['size']
  /** On several lines, in place of one that scrolls. */
  wrap?: boolean
  /** Scrolls a pressed pill fully into view. */
  autoScroll?: boolean
  /** Between the pills of one that scrolls, in units of `baseNumber`. */
  gap?: number
  contentContainerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

/**
 * `autoScroll` and `gap` go to both layouts, but only the scrolling one reads them.
 */
export function PillsSelector({ wrap, style, ...props }: PillsSelectorProps) {
  return <View style={style}>{wrap ? <WrappingPills {...props} /> : <ScrollingPills {...props} />}</View>
}

/**
 * Each cell pads 8 at the sides and 4 above and below, so pills stand 16 apart across and 8 down.
 * The negative margins of `wrapping` take the outer padding back, which keeps the outer pills
 * flush with the edges.
 */
function WrappingPills({ pills, size, contentContainerStyle }: PillsSelectorProps) {
  return (
    <View style={[styles.wrapping, contentContainerStyle]}>
      {pills.map((pill, index) => (
        <View key={index} style={styles.cell}>
          <Pill {...pill} size={pill.size ?? size} />
        </View>
      ))}
    </View>
  )
}

function ScrollingPills({ pills, size, autoScroll, gap = 4, contentContainerStyle }: PillsSelectorProps) {
  const scroller = useRef<ScrollView>(null)
  // A ref and not state, so that scrolling doesn't render the pills again.
  const offset = useRef(0)
  const animated = !useReducedMotion()

  function reveal(pill: View) {
    pill.measureInWindow((left, _top, width) => {
      // With a window of 400 and a MARGIN of 16, a pill 80 wide at 350 gives 350 + 80 + 16 - 400 =
      // 46 to scroll on. At 100 it gives -204, which counts as 0. At -30 the left edge decides:
      // -30 - 16 = -46, so the row goes back. That edge is tested first, so a pill cut off on both
      // sides shows its start.
      const pastRightEdge = left + width + MARGIN - Dimensions.get('window').width
      const distance = left < MARGIN ? left - MARGIN : Math.max(0, pastRightEdge)
      if (distance) scroller.current?.scrollTo({ x: offset.current + distance, animated })
    })
  }

  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => (offset.current = nativeEvent.contentOffset.x)}
      style={styles.scroller}
      contentContainerStyle={[styles.scrolling, { gap: gap * baseNumber }, contentContainerStyle]}
    >
      {pills.map((pill, index) => (
        <Pill
          key={index}
          {...pill}
          size={pill.size ?? size}
          onPress={(view) => {
            // This handler replaces the pill's own, which is therefore called after it, with or
            // without `autoScroll`.
            if (autoScroll && view) reveal(view)
            pill.onPress?.(view)
          }}
        />
      ))}
    </ScrollView>
  )
}

// A scroll view cuts off touch areas and focus rings, so it reaches past the smallest pill.
const REACH = (minimumTouchSize - 32) / 2

/**
 * The padding of `scrolling` adds inside the REACH that the negative margin of `scroller` takes
 * away outside, so the larger scroll view doesn't push its neighbours apart.
 */
const styles = StyleSheet.create({
  wrapping: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -8, marginVertical: -4 },
  cell: { maxWidth: '100%', paddingHorizontal: 8, paddingVertical: 4 },
  scroller: { flexGrow: 0, marginVertical: -REACH },
  scrolling: { alignItems: 'center', paddingHorizontal: MARGIN, paddingVertical: REACH },
})
