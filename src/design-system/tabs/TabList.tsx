import { useEffect, useEffectEvent, useRef, useState, type KeyboardEvent } from 'react'
import { ScrollView, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native'
import { Box } from '../box/Box'
import type { MotionStyle } from '../motion/motionStyle'
import { MotionView } from '../motion/MotionView'
import { useReducedMotion } from '../motion/useReducedMotion'
import { useThemeConfig } from '../theme/OndrelProvider'
import { easeOut } from '../tokens/animations'
import { indicatorStyle, TabListItem, variants, type Tab, type TabListVariant } from './TabListItem'

export interface TabListProps<Item extends Tab> {
  items: readonly Item[]
  /** An index outside the list selects nothing. */
  selectedIndex: number
  /** Not called for the tab that is selected. */
  onPress: (index: number, tab: Item) => void
  variant?: TabListVariant
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  /** In place of the variant's padding. */
  contentContainerStyle?: StyleProp<ViewStyle>
  'aria-label'?: string
}

export function TabList<Item extends Tab>(props: TabListProps<Item>) {
  const { items, selectedIndex, onPress, variant = 'primary', disabled, style, contentContainerStyle } = props
  const colors = useThemeConfig().components.TabList[variant]
  const { reach, contentPadding, margin } = variants[variant]

  const [pendingIndex, setPendingIndex] = usePendingIndex(
    (index) => items[index] && onPress(index, items[index]),
  )
  const shownIndex = pendingIndex ?? selectedIndex
  const select = (index: number) => index !== shownIndex && setPendingIndex(index)

  const [widths, setWidths] = useState<Record<number, number>>({})
  const [rowLeft, setRowLeft] = useState(0)
  const place = placeOf(
    shownIndex,
    items.map((_, index) => widths[index] ?? 0),
    margin,
  )
  const scroller = useCentring(place && rowLeft + place.left + place.width / 2)
  const gliding = items.length > 1 && place

  const tabs = useRef<(View | null)[]>([])
  function followKey(event: KeyboardEvent, from: number) {
    const step = { ArrowLeft: from - 1, ArrowRight: from + 1, Home: 0, End: -1 }[event.key]
    if (step === undefined) return
    event.preventDefault()
    const to = (step + items.length) % items.length
    tabs.current[to]?.focus()
    select(to)
  }

  return (
    <Box
      style={style}
      sx={{ borderBottomWidth: colors.bottomLineColor ? 1 : 0, borderBottomColor: colors.bottomLineColor }}
    >
      <ScrollView
        {...scroller}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={{ flexGrow: 0, marginVertical: -reach }}
        contentContainerStyle={[
          { paddingVertical: reach },
          contentContainerStyle ?? { paddingHorizontal: contentPadding },
        ]}
      >
        <View
          role="tablist"
          aria-label={props['aria-label']}
          style={{ flexDirection: 'row' }}
          onLayout={({ nativeEvent }) => setRowLeft(nativeEvent.layout.x)}
        >
          {gliding && <MotionView style={[indicatorStyle(variant, colors, disabled), gliding, glide]} />}
          {items.map((tab, index) => (
            <TabListItem
              key={index}
              ref={(view) => void (tabs.current[index] = view)}
              {...{ tab, variant, disabled }}
              selected={index === shownIndex}
              withIndicator={index === shownIndex && !gliding}
              tabIndex={!disabled && index === (items[shownIndex] ? shownIndex : 0) ? 0 : -1}
              onPress={() => select(index)}
              onKeyDown={(event) => followKey(event, index)}
              onLayout={({ nativeEvent: { layout } }) =>
                setWidths((known) => ({ ...known, [index]: layout.width }))
              }
            />
          ))}
        </View>
      </ScrollView>
    </Box>
  )
}

// Nothing else glides: a page that is left would show its line for as long.
const glide: MotionStyle = {
  transitionProperty: ['left', 'width'],
  transitionDuration: 300,
  transitionTimingFunction: easeOut,
}

/** Adds the widths up, since a browser doesn't report a tab that has moved but kept its size. */
function placeOf(index: number, widths: number[], margin: number) {
  const width = widths[index]
  if (!width || widths.includes(0)) return undefined
  return { width, left: widths.slice(0, index).reduce((left, before) => left + before + 2 * margin, margin) }
}

/** The indicator sets off first; the caller, whose new view may be slow to draw, hears of it a turn later. */
function usePendingIndex(report: (index: number) => void) {
  const [index, setIndex] = useState<number>()
  const settle = useEffectEvent((settled: number) => {
    setIndex(undefined)
    report(settled)
  })
  useEffect(() => {
    if (index === undefined) return
    const timer = setTimeout(() => settle(index))
    return () => clearTimeout(timer)
  }, [index])
  return [index, setIndex] as const
}

/** Props for a scroll view that brings `centre` to its middle whenever that changes. */
function useCentring(centre: number | undefined) {
  const ref = useRef<ScrollView>(null)
  const [width, setWidth] = useState(0)
  const animated = !useReducedMotion()
  useEffect(() => {
    if (centre !== undefined && width) ref.current?.scrollTo({ x: Math.max(0, centre - width / 2), animated })
  }, [centre, width, animated])
  return { ref, onLayout: (event: LayoutChangeEvent) => setWidth(event.nativeEvent.layout.width) }
}
