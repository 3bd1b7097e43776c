/*
 * Shows content at a zoom that the parent owns, in a horizontal scroll view inside a vertical one.
 * A pinch only asks for a new zoom through `onZoom`. When the parent passes it back, the layout
 * effect moves both scroll views to fit, starting from the offsets that their scroll handlers
 * noted in `seen`.
 */
import { useLayoutEffect, useRef, useState } from 'react'
import { ScrollView, View, type GestureResponderEvent } from 'react-native'
import { keepMiddle, limitZoom, spread, type ZoomViewProps } from './zoom'

const isPinch = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches.length > 1

/** Fills its parent and scrolls both ways. The scroll view's own zoom exists on iOS alone. */
export function ZoomView({ zoom, onZoom, label, children }: ZoomViewProps) {
  // Zero until the first layout, so the children are first called with a width and height of 0.
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 })
  const across = useRef<ScrollView>(null)
  const down = useRef<ScrollView>(null)
  // The offsets and the zoom they belong to. In a ref, since scrolling needs no new render.
  const seen = useRef({ x: 0, y: 0, zoom })
  // Fixed when a pinch begins: a spread of 200 at zoom 1 gives 0.005, so a spread of 300 then asks
  // for 1.5.
  const zoomPerPoint = useRef(0)

  useLayoutEffect(() => {
    // From zoom 1 to 1.5 this is 1.5. When only the size has changed, it is 1.
    const factor = zoom / seen.current.zoom
    const [x, y] = [keepMiddle(seen.current.x, width, factor), keepMiddle(seen.current.y, height, factor)]
    seen.current = { x, y, zoom }
    across.current?.scrollTo({ x, animated: false })
    down.current?.scrollTo({ y, animated: false })
  }, [zoom, width, height])

  return (
    <View
      style={{ flex: 1 }}
      aria-label={label}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      onStartShouldSetResponderCapture={isPinch}
      onMoveShouldSetResponderCapture={isPinch}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => {
        zoomPerPoint.current = zoom / (spread(nativeEvent.touches) || 1)
        // Keeps Android's scroll views from taking the touch back.
        return true
      }}
      onResponderMove={(event) => {
        // Once one finger is lifted, the moves of the other change nothing.
        if (isPinch(event)) onZoom(limitZoom(zoomPerPoint.current * spread(event.nativeEvent.touches)))
      }}
    >
      <ScrollView
        ref={down}
        nestedScrollEnabled
        scrollEnabled={zoom > 1}
        onScroll={({ nativeEvent }) => void (seen.current.y = nativeEvent.contentOffset.y)}
      >
        <ScrollView
          ref={across}
          horizontal
          scrollEnabled={zoom > 1}
          onScroll={({ nativeEvent }) => void (seen.current.x = nativeEvent.contentOffset.x)}
        >
          {children({ width: width * zoom, height: height * zoom })}
        </ScrollView>
      </ScrollView>
    </View>
  )
}
