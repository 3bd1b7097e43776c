import { StyleSheet, View } from 'react-native'
import { BaseText, colors, Icon } from '@/design-system'
import type { MapRegion } from '@/platform/mapRegion'
import { MapCircle, MapMarker } from '@/platform/MapView'
import { toMapViewCoordinates, type Coordinates } from '@/shared/common-mobile/places/coordinates'
import { getDestination } from '@/shared/common-mobile/places/distances'
import { useT } from '../../../typed'
import { circleFor } from './regions'

interface Props {
  center: Coordinates
  currentMapRegion: MapRegion
}

/** How far one gets in a quarter of an hour. The square corner of its tag lies on the circle. */
export function KivoMapDistanceCircle({ center, currentMapRegion }: Props) {
  const t = useT()
  const circle = circleFor(currentMapRegion)
  if (!circle) return null
  const { mode, radius } = circle
  return (
    <>
      <MapCircle
        center={toMapViewCoordinates(center)}
        radius={radius}
        strokeColor="rgba(82, 105, 209, 0.5)"
        strokeWidth={2}
        zIndex={2}
      />
      <MapMarker
        coordinates={toMapViewCoordinates(getDestination(center, radius, 45))}
        label={t(`app:kivoMap.circle.${mode}`)}
        look={mode}
        size={{ width: 80, height: 28 }}
        anchor={{ x: 0, y: 1 }}
        zIndex={2}
      >
        <View style={styles.tag}>
          <Icon visual={mode === 'driving' ? 'Driving' : 'Walking'} variant="white" size="size16" />
          <BaseText size="size12" weight="bold" color="white" allowFontScaling={false}>
            15 MIN
          </BaseText>
        </View>
      </MapMarker>
    </>
  )
}

const styles = StyleSheet.create({
  tag: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 14,
    borderBottomLeftRadius: 0,
    backgroundColor: colors.action500,
  },
})
