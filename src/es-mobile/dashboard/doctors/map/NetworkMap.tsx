/*
 * Draws the doctors and clinics of the visible region as markers, and lists those at the marker
 * pressed. The map is placed once by `initialRegion`. After each move it reports its region, which
 * `useMapSpots` turns into the spots to draw. Choosing another place in the filters only moves the
 * map, and the search follows when the move is complete.
 */
import { useEffect, useRef, useState } from 'react'
import { ScrollView, useWindowDimensions } from 'react-native'
import { Box, Button, Card, Icon, Loader, Text, type Sx } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { MapMarker, MapView, type MapHandle } from '@/platform/MapView'
import { toMapViewCoordinates, type Coordinates } from '@/shared/common-mobile/places/coordinates'
import { useT } from '../../../typed'
import { useDoctorSearchFilters } from '../filters/useDoctorSearchFilters'
import { hasBooking } from '../results/activities'
import { DoctorClinicListItem } from '../results/DoctorClinicListItem'
import { useDoctorNameFormatter } from '../results/presentation'
import { useOpenDetails } from '../results/useOpenDetails'
import { buildRegionFromCoordinatesAndRadius, MADRID } from './regions'
import { useMapSpots, type Spot } from './useMapSpots'

/**
 * The closer view is for a known point, the wider one for when there is none.
 */
const NEARBY_METRES = 6000
const CITY_METRES = 20_000

/** Starts around the member, else around the chosen place, else over Madrid. */
export function NetworkMap({ position }: { position?: Coordinates }) {
  const t = useT()
  // Read through `.current`, so that turning the device affects the next region built but doesn't
  // move the map by itself.
  const window = useLatest(useWindowDimensions())
  const openDetails = useOpenDetails()
  const { selectedLocation, medicalSpecialty } = useDoctorSearchFilters()
  const place = selectedLocation?.geocode

  const start = position ?? place
  // Worked out at the first render only: a `position` that arrives later doesn't pull the map away
  // from where the member has moved it.
  const [initialRegion] = useState(() =>
    buildRegionFromCoordinatesAndRadius(start ?? MADRID, start ? NEARBY_METRES : CITY_METRES, window.current),
  )
  const [region, setRegion] = useState(initialRegion)
  const { spots, isLoading, isError, refetch } = useMapSpots(region)
  const [selectedId, select] = useState<string>()
  // The id is kept and not the spot, so the selection outlasts a new list of spots as long as one
  // of them has that id. If none has, the card goes.
  const selected = spots.find(({ id }) => id === selectedId)

  const map = useRef<MapHandle>(null)
  // Starts with the place known at mounting. Otherwise the first run of the effect would move a
  // map that opened around the member to the chosen place.
  const followed = useRef(place)
  // Places are compared by identity, so a new object moves the map even with equal coordinates. A
  // cleared place leaves the map where it is, and isn't remembered.
  useEffect(() => {
    if (!place || place === followed.current) return
    followed.current = place
    map.current?.animateToRegion(
      buildRegionFromCoordinatesAndRadius(place, NEARBY_METRES, window.current),
      400,
    )
  }, [place, window])

  return (
    <Box sx={{ flex: 1 }}>
      <MapView
        ref={map}
        isPlain
        label={t('app:networkMap.map')}
        initialRegion={initialRegion}
        onRegionChangeComplete={setRegion}
      >
        {spots.map((spot) => (
          <KivoMapMarker
            key={spot.id}
            spot={spot}
            isSelected={spot === selected}
            onPress={() => select(spot.id)}
          />
        ))}
      </MapView>
      <Box role="status" aria-live="polite" sx={{ ...floating, top: 56, alignItems: 'center' }}>
        {(isLoading || isError || !spots.length) && (
          <Box sx={notice}>
            {isLoading ? (
              <Loader color="brand" />
            ) : (
              <Text sx={{ flexShrink: 1 }}>
                {t(isError ? 'app:networkMap.failed' : 'app:networkMap.empty')}
              </Text>
            )}
            {isError && (
              <Button size="sm" variant="secondary" onPress={() => void refetch()}>
                {t('app:errorActionTryAgain')}
              </Button>
            )}
          </Box>
        )}
      </Box>
      {selected && (
        <Card paddingVertical={4} sx={{ ...floating, bottom: 48, pointerEvents: 'auto' }}>
          <ScrollView style={{ maxHeight: 260 }}>
            {selected.results.map((result) => (
              <DoctorClinicListItem
                key={result.kivoId}
                doctorSearchResult={result}
                hasOnlineBooking={hasBooking(result, medicalSpecialty?.code)}
                onPress={() => openDetails(result)}
              />
            ))}
          </ScrollView>
        </Card>
      )}
    </Box>
  )
}

/**
 * The first result gives the icon and the name, and the rest are only counted: with 4 results at a
 * spot, `count` is 3. A spot needs at least one result, since `first` is read without a check.
 */
function KivoMapMarker({ spot, isSelected, onPress }: { spot: Spot; isSelected: boolean; onPress(): void }) {
  const t = useT()
  const { format } = useDoctorNameFormatter()
  const [first, ...others] = spot.results
  const icon = first.isPointOfService ? 'Hospital' : 'Stethoscope'
  // The side is part of `look`, which therefore changes with the selection: 'Hospital 32' becomes
  // 'Hospital 44'.
  const side = isSelected ? 44 : 32
  const ink = isSelected ? 'white' : 'action500'
  return (
    <MapMarker
      {...{ isSelected, onPress }}
      label={t('app:networkMap.marker', { name: format(first), count: others.length })}
      coordinates={toMapViewCoordinates(spot.geoloc)}
      size={{ width: side, height: side }}
      look={`${icon} ${side}`}
      zIndex={isSelected ? 1000 : undefined}
    >
      <Box sx={{ ...disc, borderColor: ink, backgroundColor: isSelected ? 'action700' : 'white' }}>
        <Icon visual={icon} variant={ink} size={isSelected ? 'size24' : 'size16'} />
      </Box>
    </MapMarker>
  )
}

/**
 * 'box-none' lets touches beside the children through to the map, which the full width would
 * otherwise block. The card sets 'auto' to take the touches on itself.
 */
const floating: Sx = { position: 'absolute', left: 16, right: 16, pointerEvents: 'box-none' }
/**
 * The radius is half of the larger side, 44, so the disc is round when selected, and at 32 as
 * well.
 */
const disc: Sx = { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 22, borderWidth: 2 }
/**
 * The minimum height holds for the loader and a short text alike, and a text that wraps can make
 * the box taller.
 */
const notice: Sx = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: '$px12',
  maxWidth: '100%',
  minHeight: 48,
  paddingHorizontal: '$px20',
  paddingVertical: '$px8',
  borderRadius: '$px16',
  borderWidth: 1,
  borderColor: 'grey100',
  backgroundColor: 'white',
}
