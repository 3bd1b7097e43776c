/*
 * Zooms and scrolls content in one scrolling element. Wheel, keys and two fingers each work out a
 * zoom, limit it and hand it to `onZoom`. The parent owns the value, and when it comes back
 * changed, the layout effect scrolls on from the offsets in `seen`.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type KeyboardEvent } from 'react'
import { View } from 'react-native'
import { keepMiddle, limitZoom, spread, ZOOM_STEP, type ZoomViewProps } from './zoom'

export function ZoomView({ zoom, onZoom, label, children }: ZoomViewProps) {
  // The children aren't called before the first layout has given a width.
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 })
  const scroller = useRef<HTMLDivElement>(null)
  const seen = useRef({ x: 0, y: 0, zoom })
  const zoomPerPoint = useRef(0)

  useLayoutEffect(() => {
    const factor = zoom / seen.current.zoom
    const [x, y] = [keepMiddle(seen.current.x, width, factor), keepMiddle(seen.current.y, height, factor)]
    // Noted at once, so that a further zoom doesn't start from old offsets if it comes before the
    // scroll event.
    seen.current = { x, y, zoom }
    scroller.current?.scrollTo(x, y)
  }, [zoom, width, height])

  // A pinch on a trackpad arrives as the wheel with Ctrl. React's own listener couldn't keep it from the page.
  const followWheel = useEffectEvent((event: WheelEvent) => {
    // A plain wheel is left to the browser, which scrolls.
    if (!event.ctrlKey) return
    event.preventDefault()
    // Multiplies, so that equal moves there and back cancel out: a `deltaY` of -100 gives about
    // 1.65 times the zoom, and 100 about 0.61 times.
    onZoom(limitZoom(zoom * Math.exp(-event.deltaY / 200)))
  })
  // Added once, yet it reads the latest `zoom` and `onZoom`, being an effect event. Unless it is
  // added as not passive, `preventDefault` may be ignored.
  useEffect(() => {
    const element = scroller.current
    element?.addEventListener('wheel', followWheel, { passive: false })
    return () => element?.removeEventListener('wheel', followWheel)
  }, [])

  function followKey({ key, ctrlKey, metaKey }: KeyboardEvent) {
    // Any other key gives undefined and keeps its usual effect, such as scrolling by the arrows.
    const wanted = { '+': zoom + ZOOM_STEP, '=': zoom + ZOOM_STEP, '-': zoom - ZOOM_STEP, '0': 1 }[key]
    // With Ctrl or Cmd, these keys are the browser's own zoom.
    if (wanted && !ctrlKey && !metaKey) onZoom(limitZoom(wanted))
  }

  return (
    <View style={{ flex: 1 }} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <div
        ref={scroller}
        role="group"
        aria-label={label}
        tabIndex={0}
        style={{ ...scrolling, overflowX: zoom > 1 ? 'auto' : 'hidden' }}
        onKeyDown={followKey}
        onScroll={({ currentTarget }) =>
          Object.assign(seen.current, { x: currentTarget.scrollLeft, y: currentTarget.scrollTop })
        }
        onTouchStart={({ touches }) => (zoomPerPoint.current = zoom / (spread(touches) || 1))}
        onTouchMove={({ touches }) =>
          touches.length > 1 && onZoom(limitZoom(zoomPerPoint.current * spread(touches)))
        }
      >
        {width > 0 && children({ width: width * zoom, height: height * zoom })}
      </div>
    </View>
  )
}

/**
 * `touchAction` leaves panning to the browser but not pinching, which `onTouchMove` handles.
 * Without `overflowAnchor`, the browser might shift the offset itself when the content changes its
 * size.
 */
const scrolling = {
  position: 'absolute',
  inset: 0,
  overflowY: 'auto',
  overflowAnchor: 'none',
  outlineOffset: -2,
  touchAction: 'pan-x pan-y',
} as const
