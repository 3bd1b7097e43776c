/*
 * Asks for a place first, and shows the doctors found around it once the shared filters hold one.
 * `Results` runs the search and picks one of the loading, error, empty and list states. The times
 * of day and the order are applied here, after the search, so changing the order needs no new
 * request.
 */
import { useState } from 'react'
import { Screen } from '@/design-system'
import { ScreenFlatList } from '@/design-system/screen/lists'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { InlineError } from '../../../screens/InlineError'
import { useT } from '../../../typed'
import { DoctorSearchFilters } from '../filters/DoctorSearchFilters'
import { filterDoctorByTimeFilters } from '../filters/filterRules'
import { LocationSelectionContent } from '../filters/LocationSelectionContent'
import { useDoctorSearchFilters } from '../filters/useDoctorSearchFilters'
import {
  getSortedDoctorsAndAvailabilitiesByDistanceToPosition,
  sortDoctorsByAvailabilities,
} from '../results/ordering'
import { isUrgentCare, specialtyName } from '../specialties/specialties'
import { DoctorItemCard } from './DoctorItemCard'
import { DoctorsNotBookableOnlineFound, NoResultsFound } from './emptyStates'
import { SearchLoading } from './SearchLoading'
import { SortButton, type SortPreference } from './SortButton'
import { useSearchDoctorsWithAvailabilities } from './useSearchDoctorsWithAvailabilities'

export default function DoctorsListScreen() {
  const t = useT()
  const { medicalSpecialty: specialty, selectedLocation } = useDoctorSearchFilters()
  const title = specialty
    ? specialtyName(specialty.code, t, specialty.name)
    : t('app:homeScreenMedicalNetworkTitle')

  // `Results` holds the search hook and isn't mounted without a place, so nothing is searched for
  // until one is chosen.
  if (!selectedLocation)
    return (
      <ScreenContainer
        title={t('app:where_should_we_look_appointments')}
        navProps={{ title, alwaysShowTitle: true }}
        scrollViewProps={{ keyboardShouldPersistTaps: 'handled' }}
      >
        <LocationSelectionContent />
      </ScreenContainer>
    )
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} alwaysShowTitle leftItem={<Screen.BackButton />} />
      <Results />
    </Screen.Container>
  )
}

function Results() {
  const filters = useDoctorSearchFilters()
  const { items, merged, isLoading, isError, refetch } = useSearchDoctorsWithAvailabilities(filters)
  // Stays undefined until the member picks an order, so the default can still follow a change of
  // specialty. Once picked, the order holds for as long as `Results` is mounted.
  const [chosen, setPreference] = useState<SortPreference>()
  // Nobody knows which emergency room is free first.
  const preference = chosen ?? (isUrgentCare(filters.medicalSpecialty) ? 'proximity' : 'availability')

  // The order of the checks matters: `items` can be empty while the search is loading or after it
  // failed, and the member would be told that there are no doctors.
  function body() {
    if (isLoading) return <SearchLoading />
    if (isError) return <InlineError onPress={refetch} />
    // With online booking off, `items` has as many entries as `merged`, so this is true only when
    // that filter hid them all, say 12 merged results of which none has a slot.
    if (!items.length && merged.length) return <DoctorsNotBookableOnlineFound count={merged.length} />
    // Comes before the sorting, so that only slots at the wanted times can count in it.
    const kept = filterDoctorByTimeFilters(items, filters.time)
    if (!kept.length) return <NoResultsFound />
    return (
      <ScreenFlatList
        data={
          preference === 'availability'
            ? sortDoctorsByAvailabilities(kept)
            : getSortedDoctorsAndAvailabilitiesByDistanceToPosition(kept, filters.selectedLocation?.geocode)
        }
        initialNumToRender={4}
        keyExtractor={([doctor]) => doctor.kivoId}
        contentContainerStyle={{ gap: 12, paddingHorizontal: 16, paddingBottom: 24 }}
        ListHeaderComponent={<SortButton value={preference} onChange={setPreference} />}
        renderItem={({ item: [doctor, slots] }) => <DoctorItemCard doctor={doctor} availabilities={slots} />}
      />
    )
  }

  // The filters stay above every state, so that a filter which left nothing can still be changed.
  // They get `items` from before the time filter, and an empty list while the results are
  // incomplete.
  return (
    <>
      <DoctorSearchFilters doctorsAndAvailabilities={isLoading || isError ? [] : items} />
      {body()}
    </>
  )
}
