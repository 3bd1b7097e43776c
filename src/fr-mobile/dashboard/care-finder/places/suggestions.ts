import { KIVO_MAP_MARKER_TYPES } from '@/api-sdk/fr/enums/healthProfessionals'
import type { MapLocations } from '@/api-sdk/fr/profile/mapLocations'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import type { LocationSuggestion } from '@/shared/common-mobile/places/searchPlaces'
import type { FrDispatch } from '../../../store/hooks'
import type { FrState } from '../../../store/frStore'
import { mapLocationHistorySyncAction } from '../../../store/slices'
import type { FrT } from '../../../typed'

/** The number and the street, when the address starts with them. */
export const shortenAddress = (address?: string | null) =>
  address?.match(/^\d+(?: bis| ter)?,? [^,]*/)?.[0] ?? address ?? undefined

/** A zero stands for a position that isn't known. */
export const isKnown = (point?: Coordinates | null): point is Coordinates => Boolean(point?.lat || point?.lng)

export function getHomeAndWorkLocationSuggestions(places: MapLocations | undefined, t: FrT) {
  const own = (id: string, kind: 'home' | 'work'): LocationSuggestion[] => {
    const coordinates = places?.[`${kind}SearchCenter`]
    if (!isKnown(coordinates)) return []
    const label = t(`app:locationSearchScreen.label.${kind}`)
    return [{ id, icon: kind, label, subLabel: shortenAddress(places?.[`${kind}Address`]), coordinates }]
  }
  return [...own(KIVO_MAP_MARKER_TYPES.home, 'home'), ...own(KIVO_MAP_MARKER_TYPES.company, 'work')]
}

/** It becomes a place only with the device's coordinates. */
export const getAroundMeLocationSuggestion = (t: FrT): Omit<LocationSuggestion, 'coordinates'> => ({
  id: 'CURRENT_LOCATION',
  icon: 'location',
  label: t('app:locationSearchScreen.label.aroundMe'),
})

const nameOf = ({ label, subLabel = '' }: LocationSuggestion) => label + subLabel

/** The six latest places, each once. */
export const withNewest = (
  history: LocationSuggestion[],
  place: LocationSuggestion,
): LocationSuggestion[] => [
  { ...place, icon: 'journal' },
  ...history.filter((earlier) => nameOf(earlier) !== nameOf(place)).slice(0, 5),
]

export const storeSuggestionInHistoryAction =
  (place: LocationSuggestion) => (dispatch: FrDispatch, getState: () => FrState) =>
    dispatch(mapLocationHistorySyncAction(withNewest(getState().kivoMapLocationHistory, place)))
