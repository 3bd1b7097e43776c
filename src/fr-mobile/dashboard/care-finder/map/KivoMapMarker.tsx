import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { KIVO_MAP_MARKER_TYPES } from '@/api-sdk/fr/enums/healthProfessionals'
import { colors, Icon } from '@/design-system'
import { MapMarker } from '@/platform/MapView'
import { toMapViewCoordinates, type Coordinates } from '@/shared/common-mobile/places/coordinates'

const looks = {
  home: { icon: 'Home', fill: 'grey900', ink: 'white', side: 28 },
  company: { icon: 'Bag', fill: 'grey900', ink: 'white', side: 28 },
  place: { icon: 'Target', fill: 'grey900', ink: 'white', side: 28 },
  selected: { icon: 'Stethoscope', fill: 'action700', ink: 'white', side: 44 },
  recommended: { icon: 'Star', fill: 'action500', ink: 'white', side: 32 },
  network: { icon: 'Glasses', fill: 'action100', ink: 'action700', side: 32 },
  other: { icon: 'Stethoscope', fill: 'white', ink: 'action500', side: 32 },
} as const

interface Props {
  id: string
  label: string
  coordinates: Coordinates
  isSelected?: boolean
  isRecommended?: boolean
  isInKivoNetwork?: boolean
  /** A professional's marker has it; that of the chosen place doesn't. */
  onPress?(id: string): void
}

function lookOf({ id, isSelected, isRecommended, isInKivoNetwork, onPress }: Props): keyof typeof looks {
  if (id === KIVO_MAP_MARKER_TYPES.home) return 'home'
  if (id === KIVO_MAP_MARKER_TYPES.company) return 'company'
  if (!onPress) return 'place'
  if (isSelected) return 'selected'
  if (isRecommended) return 'recommended'
  return isInKivoNetwork ? 'network' : 'other'
}

export const KivoMapMarker = memo(function KivoMapMarker(props: Props) {
  const { id, label, coordinates, isSelected, isRecommended, onPress } = props
  const look = lookOf(props)
  const { icon, fill, ink, side } = looks[look]
  return (
    <MapMarker
      {...{ label, look, isSelected }}
      coordinates={toMapViewCoordinates(coordinates)}
      size={{ width: side, height: side }}
      zIndex={isSelected ? 1000 : isRecommended ? 100 : undefined}
      onPress={onPress && (() => onPress(id))}
    >
      <View style={[styles.disc, { backgroundColor: colors[fill], borderColor: colors[ink] }]}>
        <Icon visual={icon} variant={ink} size={isSelected ? 'size24' : 'size16'} />
      </View>
    </MapMarker>
  )
})

const styles = StyleSheet.create({
  disc: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 22, borderWidth: 2 },
})
