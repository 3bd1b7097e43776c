// A browser has no streets to show. Its map is a field drawn to scale, which is dragged or moved by buttons.
import { createContext, use, useEffect, useEffectEvent, useImperativeHandle, useMemo, useState } from 'react'
import { Pressable, StyleSheet, View, type GestureResponderEvent } from 'react-native'
import { MapControls } from './MapControls.web'
import { fitRegion, shiftRegion, type MapPoint, type MapRegion, type MapSize } from './mapRegion'
import type { MapCircleProps, MapMarkerProps, MapViewProps } from './MapView'

const METRES_IN_A_DEGREE = 111_150

const Shown = createContext<{ region: MapRegion; size: MapSize } | undefined>(undefined)

const pointerOf = ({ nativeEvent }: GestureResponderEvent) => ({ x: nativeEvent.pageX, y: nativeEvent.pageY })

export function MapView({ ref, label, initialRegion, onRegionChangeComplete, children }: MapViewProps) {
  const [wanted, setWanted] = useState(initialRegion)
  const [size, setSize] = useState<MapSize>()
  const [drag, setDrag] = useState<Record<'from' | 'to', { x: number; y: number }>>()
  useImperativeHandle(ref, () => ({ animateToRegion: setWanted }), [])

  const shown = useMemo(() => size && { size, region: fitRegion(wanted, size) }, [wanted, size])
  const report = useEffectEvent(onRegionChangeComplete)
  useEffect(() => {
    if (shown) report(shown.region)
  }, [shown])

  const [right, down] = drag ? [drag.to.x - drag.from.x, drag.to.y - drag.from.y] : [0, 0]
  /** A quick drag ends before its last moves are drawn, so its end is read from the event. */
  function drop(end = drag?.to) {
    if (shown && drag && end) {
      const { width, height } = shown.size
      setWanted(shiftRegion(shown.region, (drag.from.x - end.x) / width, (end.y - drag.from.y) / height))
    }
    setDrag(undefined)
  }

  return (
    <View
      role="group"
      aria-label={label}
      style={styles.map}
      // A screen that lies below another is measured as empty.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && layout.height > 0 && setSize(layout)}
    >
      <div
        style={{ position: 'absolute', inset: 0, touchAction: 'none', cursor: 'grab', ...grid(right, down) }}
      >
        <View
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderGrant={(event) => setDrag({ from: pointerOf(event), to: pointerOf(event) })}
          onResponderMove={(event) => setDrag(drag && { ...drag, to: pointerOf(event) })}
          onResponderRelease={(event) => drop(pointerOf(event))}
          onResponderTerminate={() => drop()}
        />
      </div>
      <View style={[styles.drawings, { transform: [{ translateX: right }, { translateY: down }] }]}>
        <Shown value={shown}>{children}</Shown>
      </View>
      {shown && <MapControls region={shown.region} onMove={setWanted} />}
    </View>
  )
}

const LINE = '#ffffff 2px, transparent 2px'
const grid = (x: number, y: number) => ({
  backgroundImage: `linear-gradient(${LINE}), linear-gradient(90deg, ${LINE})`,
  backgroundSize: '64px 64px',
  backgroundPosition: `${x}px ${y}px`,
})

function usePixel({ latitude, longitude }: MapPoint) {
  const shown = use(Shown)
  if (!shown) return undefined
  const { region, size } = shown
  const x = 0.5 + (longitude - region.longitude) / region.longitudeDelta
  const y = 0.5 - (latitude - region.latitude) / region.latitudeDelta
  return {
    x: x * size.width,
    y: y * size.height,
    isInView: Math.min(x, y) >= 0 && Math.max(x, y) <= 1,
    perMetre: size.height / region.latitudeDelta / METRES_IN_A_DEGREE,
  }
}

export function MapMarker(props: MapMarkerProps) {
  const {
    coordinates,
    label,
    size,
    anchor = { x: 0.5, y: 0.5 },
    zIndex,
    isSelected,
    onPress,
    children,
  } = props
  const pixel = usePixel(coordinates)
  if (!pixel?.isInView) return null
  const left = pixel.x - anchor.x * size.width
  const top = pixel.y - anchor.y * size.height
  const style = { position: 'absolute', left, top, zIndex, ...size } as const
  return onPress ? (
    <Pressable role="button" aria-label={label} aria-pressed={isSelected} onPress={onPress} style={style}>
      {children}
    </Pressable>
  ) : (
    <View role="img" aria-label={label} style={[style, styles.passive]}>
      {children}
    </View>
  )
}

export function MapCircle({ center, radius, strokeColor, strokeWidth, zIndex }: MapCircleProps) {
  const pixel = usePixel(center)
  if (!pixel) return null
  const r = radius * pixel.perMetre
  const box = {
    position: 'absolute',
    left: pixel.x - r,
    top: pixel.y - r,
    width: 2 * r,
    height: 2 * r,
  } as const
  return (
    <View
      style={[
        box,
        styles.passive,
        { borderRadius: r, borderWidth: strokeWidth, borderColor: strokeColor, zIndex },
      ]}
    />
  )
}

const styles = StyleSheet.create({
  map: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: '#eaeee8' },
  drawings: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  passive: { pointerEvents: 'none' },
})
