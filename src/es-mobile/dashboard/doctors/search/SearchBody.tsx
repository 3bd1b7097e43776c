import { useFocusEffect } from '@react-navigation/native'
import { useCallback, type ReactNode } from 'react'
import { Box, Screen } from '@/design-system'
import { setFilterMedicalSpecialty } from '../filters/useDoctorSearchFilters'
import { SearchResults } from './SearchResults'

/** What lies below a search field: the results, or the suggestions while nothing is typed. */
export function SearchBody({ searchText, suggestions }: { searchText: string; suggestions: ReactNode }) {
  // A doctor who is found by name isn't tied to the specialty that was looked at before.
  useFocusEffect(useCallback(() => setFilterMedicalSpecialty(), []))
  return (
    <Screen.ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
      <Box sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
        {searchText ? <SearchResults searchText={searchText} /> : suggestions}
      </Box>
    </Screen.ScrollView>
  )
}
