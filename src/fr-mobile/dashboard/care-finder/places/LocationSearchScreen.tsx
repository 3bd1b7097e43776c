import { useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useMapLocationsQuery } from '@/api-sdk/fr/profile/mapLocations'
import { Alert, Box, Screen } from '@/design-system'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import {
  LocationSearchInput,
  type PlaceSearchOutcome,
} from '@/shared/common-mobile/places/LocationSearchInput'
import type { LocationSuggestion } from '@/shared/common-mobile/places/searchPlaces'
import { useFrConfig } from '../../../config'
import { useAppSelector, useTypedDispatch } from '../../../store/hooks'
import { useT, type FrScreen } from '../../../typed'
import { LocationSearchItem } from './LocationSearchItem'
import {
  getAroundMeLocationSuggestion,
  getHomeAndWorkLocationSuggestions,
  storeSuggestionInHistoryAction,
} from './suggestions'
import { useAroundMe } from '@/shared/common-mobile/places/useAroundMe'

const PARIS = { lat: 48.8566, lng: 2.3522 }
/** The place search counts Guadeloupe, Guyane, Martinique, Réunion and Mayotte as countries of their own. */
const COUNTRIES = ['fr', 'gp', 'gf', 'mq', 're', 'yt']

export default function LocationSearchScreen({ navigation, route }: FrScreen<'LocationSearch'>) {
  const { usePredefinedLocations: offersKnown = true, initialSearchText, callbacks } = route.params ?? {}
  const t = useT()
  const dispatch = useTypedDispatch()
  const { MAPBOX_API_KEY } = useFrConfig()
  const own = getHomeAndWorkLocationSuggestions(useMapLocationsQuery(useCurrentUserId()).data, t)
  const history = useAppSelector((state) => state.kivoMapLocationHistory)
  const aroundMe = useAroundMe()
  const [found, setFound] = useState<LocationSuggestion[]>([])
  const [outcome, setOutcome] = useState<PlaceSearchOutcome>('cleared')

  function choose(place: LocationSuggestion) {
    // The position may come after the member has left, or has chosen something else.
    if (!navigation.isFocused()) return
    if (place.isSearchSuggestion && offersKnown) dispatch(storeSuggestionInHistoryAction(place))
    const opener = callbacksOf(callbacks)
    if (!opener) return navigation.popTo('KivoMap', { place }, { merge: true })
    opener.onChange(place)
    navigation.goBack()
  }

  async function chooseAroundMe() {
    const coordinates = await aroundMe.locate()
    if (coordinates) choose({ ...getAroundMeLocationSuggestion(t), coordinates })
  }

  const rows = (places: LocationSuggestion[]) =>
    places.map((place) => (
      <LocationSearchItem key={place.id + place.label} place={place} onPress={() => choose(place)} />
    ))

  const searchNotice = outcome !== 'cleared' && outcome
  const positionNotice = aroundMe.status !== 'locating' && aroundMe.status
  const notices = found.length ? [] : [searchNotice, positionNotice]

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('app:locationSearchScreen.title')}
        alwaysShowTitle
        leftItem={<Screen.BackButton visual="Close" />}
      />
      <Box sx={{ paddingHorizontal: '$px16' }}>
        <LocationSearchInput
          placeholder={t('app:locationSearchScreen.placeholder')}
          countries={COUNTRIES}
          biasTowards={PARIS}
          mapboxApiKey={MAPBOX_API_KEY}
          initialSearchText={initialSearchText}
          onSearchResults={(places, how) => {
            setFound(places)
            setOutcome(how)
          }}
        />
      </Box>
      <Screen.ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
        <Box
          role="status"
          aria-live="polite"
          sx={{ paddingHorizontal: '$px16', paddingTop: '$px8', gap: '$px8' }}
        >
          {notices.map(
            (notice) =>
              notice && (
                <Alert
                  isAnswer
                  key={notice}
                  variant={notice === 'answered' ? 'grey' : 'warning'}
                  description={t(`app:locationSearchScreen.notice.${notice}`)}
                />
              ),
          )}
        </Box>
        {found.length ? (
          rows(found)
        ) : offersKnown ? (
          <>
            {rows(own)}
            {aroundMe.isOffered && (
              <LocationSearchItem
                place={getAroundMeLocationSuggestion(t)}
                isBusy={aroundMe.status === 'locating'}
                onPress={chooseAroundMe}
              />
            )}
            {rows(history)}
          </>
        ) : null}
        <Box sx={{ height: 48 }} />
      </Screen.ScrollView>
    </Screen.Container>
  )
}
