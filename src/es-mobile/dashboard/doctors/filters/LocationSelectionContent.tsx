import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { Alert, Box, ListItem, TextButton, VStack } from '@/design-system'
import { useIsMounted, useLatest } from '@/foundation/hooks'
import { links } from '@/platform/links'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import {
  LocationSearchInput,
  type PlaceSearchOutcome,
} from '@/shared/common-mobile/places/LocationSearchInput'
import type { LocationSuggestion } from '@/shared/common-mobile/places/searchPlaces'
import { useAroundMe } from '@/shared/common-mobile/places/useAroundMe'
import { useEsConfig } from '../../../config'
import { useT } from '../../../typed'
import { MADRID } from '../map/regions'
import { setFilters } from './useDoctorSearchFilters'

/** Puts the place that the member chooses into the filters. */
export function LocationSelectionContent({ onLocationSelected }: { onLocationSelected?(): void }) {
  const t = useT()
  const { MAPBOX_API_KEY } = useEsConfig()
  const aroundMe = useAroundMe()
  const isMounted = useIsMounted()
  const isFocused = useLatest(useIsFocused())
  const [found, setFound] = useState<{ places: LocationSuggestion[]; outcome: PlaceSearchOutcome }>()

  function choose(geocode: Coordinates, { label, subLabel }: Partial<LocationSuggestion> = {}) {
    setFilters({ selectedLocation: { label, subLabel, geocode } })
    onLocationSelected?.()
  }

  async function chooseAroundMe() {
    const coordinates = await aroundMe.locate()
    // The position may come after the member has left, or has chosen another place.
    if (coordinates && isMounted.current && isFocused.current) choose(coordinates)
  }

  const positionNotice = aroundMe.status !== 'locating' && aroundMe.status
  const searchNotice = found && !found.places.length && found.outcome !== 'cleared' && found.outcome
  return (
    <VStack gap="$px8">
      <LocationSearchInput
        placeholder={t('app:locationSelection.placeholder')}
        countries={['es']}
        biasTowards={MADRID}
        mapboxApiKey={MAPBOX_API_KEY}
        onSearchResults={(places, outcome) => setFound({ places, outcome })}
      />
      {found?.places.map((place) => (
        <ListItem
          key={place.id}
          size="md"
          title={place.label}
          subtitle={place.subLabel}
          decorProps={{ type: 'icon', visual: 'MapLocation', variant: 'grey600' }}
          onPress={() => choose(place.coordinates, place)}
        />
      ))}
      <ListItem
        size="md"
        variant="action"
        title={t('app:locationSelection.aroundMe')}
        decorProps={{ type: 'icon', visual: 'Target' }}
        optionProps={aroundMe.status === 'locating' ? { type: 'spinner' } : undefined}
        onPress={chooseAroundMe}
      />
      <Box role="status" aria-live="polite" sx={{ gap: '$px8' }}>
        {[searchNotice, positionNotice].map(
          (notice) =>
            notice && (
              <Alert
                isAnswer
                key={notice}
                variant={notice === 'answered' ? 'grey' : 'warning'}
                description={t(`app:locationSelection.notice.${notice}`)}
              />
            ),
        )}
      </Box>
      {positionNotice === 'refused' && (
        <TextButton onPress={() => void links.openSettings()}>
          {t('app:locationSelection.openSettings')}
        </TextButton>
      )}
    </VStack>
  )
}
