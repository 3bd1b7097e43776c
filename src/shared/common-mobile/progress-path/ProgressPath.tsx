import { useMemo, type ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { MotionView, PressArea, type Color } from '@/design-system'
import { Line } from './Line'
import { getProgressPathBox, getProgressPathPositionForIndex, type Point } from './positions'
import type { PathProperties } from './shapes'
import { largeItemSize, regularItemSize } from './sizes'
import type { FocusedItem, ProgressPathEventStatus, ProgressPathItemStatus } from './statuses'

export type PlaceStatus = ProgressPathItemStatus | ProgressPathEventStatus
export type PlaceSize = typeof regularItemSize | typeof largeItemSize
export type GetItemSize = (index: number, status: PlaceStatus) => PlaceSize

export interface BuiltItem {
  /** Without it, the place stays empty. */
  component?: ReactNode
  status: PlaceStatus
  /** What screen readers say of it: its name, and how it stands. */
  label: string
  onPress?(): void
}

export interface AnchoredItem {
  index: number
  itemPosition: Point
  itemSize: PlaceSize
}

export interface ProgressPathProps<Item> {
  items: readonly Item[]
  /** Over how many places the line is shared out: as a rule, as many as there are items. */
  itemCount: number
  buildItem(index: number, item: Item, getItemSize: GetItemSize): BuiltItem
  pathProperties: PathProperties
  focusedItem: FocusedItem
  /** Of the line and its tiles, from 0 to 1. A change fades. */
  opacity?: number
  /** Shrinks the drawing to the window's width. */
  scaleToFit?: boolean
  /** Draws over a place, such as a portrait. It doesn't fade, and takes no touches. */
  renderAnchoredItem?(anchor: AnchoredItem): ReactNode
  /** Draws below a tile. */
  renderText?(
    item: Item,
    itemSize: PlaceSize,
    itemPosition: Point,
    status: PlaceStatus,
    index: number,
  ): ReactNode
  /** Off: only the focused place is large. */
  largeItems?: boolean
  hiddenItemsIndexes?: readonly number[]
  /** Colours the line as far as the member has come. */
  activePathColor?: Color
}

/** A line that winds down the screen, with a tile for each place on the way. */
export function ProgressPath<Item extends { doNotEnlarge?: boolean }>(props: ProgressPathProps<Item>) {
  const { items, itemCount, pathProperties, focusedItem, opacity = 1, scaleToFit, renderAnchoredItem } = props
  const { largeItems = true, hiddenItemsIndexes = [], activePathColor } = props
  const window = useWindowDimensions()
  const box = getProgressPathBox(items.length, pathProperties, scaleToFit ? window.width : undefined)
  const { boxWidth, boxHeight, drawingHeight, scale } = box
  const line = useMemo(() => pathProperties.serializedPath(items.length), [items.length, pathProperties])
  const positions = useMemo(
    () => items.map((_, index) => getProgressPathPositionForIndex(itemCount, index, pathProperties)),
    [items, itemCount, pathProperties],
  )

  const getItemSize: GetItemSize = (index, status) => {
    if (items[index]?.doNotEnlarge) return regularItemSize
    return largeItems || (index === focusedItem.index && status !== 'done') ? largeItemSize : regularItemSize
  }

  function renderPlace(item: Item, index: number) {
    const itemPosition = positions[index]!
    const { component, status, label, onPress } = props.buildItem(index, item, getItemSize)
    const itemSize = getItemSize(index, status)
    const text = props.renderText?.(item, itemSize, itemPosition, status, index)
    return (
      <View key={index} role="listitem" style={slot(itemPosition, itemSize)}>
        {onPress ? (
          <PressArea
            aria-label={label}
            sx={{ pressStyle: { opacity: 0.9 } }}
            style={styles.tile}
            onPress={onPress}
          >
            {component}
          </PressArea>
        ) : (
          <View role="img" accessible aria-label={label} style={styles.tile}>
            {component}
          </View>
        )}
        {text && <View aria-hidden>{text}</View>}
      </View>
    )
  }

  return (
    <View
      style={[
        styles.box,
        pathProperties.containerPaddingStyle,
        { width: boxWidth, height: boxHeight, marginVertical: (scale * boxHeight - boxHeight) / 2 },
        scale < 1 && { transform: [{ scale }] },
      ]}
    >
      <View style={[styles.drawing, { height: drawingHeight }]}>
        <MotionView
          role="list"
          style={[styles.layer, { opacity, transitionProperty: 'opacity', transitionDuration: 300 }]}
        >
          <Line
            serializedPath={line}
            width={pathProperties.width}
            height={drawingHeight}
            itemCount={items.length}
            focusedIndex={focusedItem.index}
            activeColor={activePathColor}
          />
          {items.map((item, index) => (hiddenItemsIndexes.includes(index) ? null : renderPlace(item, index)))}
        </MotionView>
        {renderAnchoredItem && (
          <View style={[styles.layer, styles.untouched]}>
            {positions.map((itemPosition, index) => {
              const itemSize = getItemSize(index, 'active')
              const anchored = renderAnchoredItem({ index, itemPosition, itemSize })
              return anchored ? (
                <View key={index} style={slot(itemPosition, itemSize)}>
                  {anchored}
                </View>
              ) : null
            })}
          </View>
        )}
      </View>
    </View>
  )
}

const slot = ({ x, y }: Point, size: number): ViewStyle => ({
  position: 'absolute',
  left: x - size / 2,
  top: y - size / 2,
  width: size,
  height: size,
  alignItems: 'center',
})

const styles = StyleSheet.create({
  box: { alignSelf: 'center', pointerEvents: 'box-none' },
  drawing: { pointerEvents: 'box-none' },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  untouched: { pointerEvents: 'none' },
  /** The tile may be smaller than its place. */
  tile: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
})
