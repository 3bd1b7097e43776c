import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import NativeMap, { Circle, Marker } from 'react-native-maps'
import type { MapPoint, MapRegion, MapSize } from './mapRegion'

export interface MapHandle {
  animateToRegion(region: MapRegion, milliseconds: number): void
}

/** The map fills its parent. */
export interface MapViewProps {
  ref?: Ref<MapHandle>
  /** For screen readers. */
  label: string
  initialRegion: MapRegion
  /** Once for each finished move, whoever made it. */
  onRegionChangeComplete(region: MapRegion): void
  /** Without borders and points of interest, which would compete with the markers. */
  isPlain?: boolean
  /** Markers and circles. */
  children?: ReactNode
}

export interface MapMarkerProps {
  coordinates: MapPoint
  /** For screen readers. */
  label: string
  size: MapSize
  /** The point of the drawing that lies on the coordinates, from 0 to 1 on each side. */
  anchor?: { x: number; y: number }
  /** A phone takes one picture of the drawing, and another only when this changes. */
  look: string
  zIndex?: number
  isSelected?: boolean
  onPress?(): void
  children: ReactNode
}

export interface MapCircleProps {
  center: MapPoint
  /** In metres. */
  radius: number
  strokeColor: string
  strokeWidth: number
  zIndex?: number
}

const PLAIN_STYLE = [
  { featureType: 'administrative', elementType: 'geometry', stylers: [{ visibility: 'off' }] },
  { featureType: 'poi', stylers: [{ visibility: 'off' }] },
]

export function MapView({
  ref,
  label,
  initialRegion,
  onRegionChangeComplete,
  isPlain,
  children,
}: MapViewProps) {
  const map = useRef<NativeMap>(null)
  // The kit loses a move that is asked of it before it is ready.
  const early = useRef<MapRegion | 'ready'>(undefined)

  useImperativeHandle(ref, () => ({
    animateToRegion(region, milliseconds) {
      if (early.current === 'ready') map.current?.animateToRegion(region, milliseconds)
      else early.current = region
    },
  }))

  return (
    <NativeMap
      ref={map}
      aria-label={label}
      style={StyleSheet.absoluteFill}
      initialRegion={initialRegion}
      onMapReady={() => {
        if (typeof early.current === 'object') map.current?.animateToRegion(early.current, 1)
        early.current = 'ready'
      }}
      onRegionChangeComplete={(region) => early.current === 'ready' && onRegionChangeComplete(region)}
      // A region only describes a map that lies flat, with the north on top.
      rotateEnabled={false}
      pitchEnabled={false}
      moveOnMarkerPress={false}
      toolbarEnabled={false}
      // Android reads the style, and iOS the switch.
      customMapStyle={isPlain ? PLAIN_STYLE : undefined}
      showsPointsOfInterests={!isPlain}
    >
      {children}
    </NativeMap>
  )
}

export function MapMarker(props: MapMarkerProps) {
  const { coordinates, label, size, anchor = { x: 0.5, y: 0.5 }, look, zIndex, isSelected, onPress } = props
  const [drawnLook, setDrawnLook] = useState<string>()
  return (
    <Marker
      coordinate={coordinates}
      aria-label={label}
      aria-selected={isSelected}
      zIndex={zIndex}
      onPress={onPress}
      // Android reads the anchor, and iOS the offset.
      anchor={anchor}
      centerOffset={{ x: (0.5 - anchor.x) * size.width, y: (0.5 - anchor.y) * size.height }}
      tracksViewChanges={drawnLook !== look}
    >
      <View key={look} style={size} onLayout={() => setDrawnLook(look)}>
        {props.children}
      </View>
    </Marker>
  )
}

export const MapCircle = (props: MapCircleProps) => <Circle {...props} fillColor="transparent" />
