import { useState, type ReactNode } from 'react'
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { Box } from '@/design-system'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { InlineError } from '../../../screens/InlineError'
import { ChatWithUs } from '../../../support/ChatWithUs'
import { useT } from '../../../typed'
import { useDoctorSearchFilters } from '../filters/useDoctorSearchFilters'
import { hasBooking } from '../results/activities'
import { DoctorClinicListItem } from '../results/DoctorClinicListItem'
import { mergeDoctorSearchResults, splitDoctorsAndClinic } from '../results/merging'
import { useOpenDetails } from '../results/useOpenDetails'
import { useSearchDoctors } from '../results/useSearchDoctors'
import { SearchSpecialtyResult } from '../specialties/SearchSpecialtyResult'
import { useSearchSpecialties } from '../specialties/useSearchSpecialties'
import { ResultHeader } from './ResultHeader'

const FIRST_ROWS = 3

/** The specialties, clinics and doctors that match a text. When one index fails, the other's results still show. */
export function SearchResults({ searchText }: { searchText: string }) {
  const t = useT()
  const openDetails = useOpenDetails()
  const position = useDoctorSearchFilters().selectedLocation?.geocode
  const specialtySearch = useSearchSpecialties({ searchText })
  const doctorSearch = useSearchDoctors({ searchText, position, maxResults: 50, pauseMs: 0 })

  const searches = [specialtySearch, doctorSearch]
  const failed = searches.filter(({ isError }) => isError)
  const specialties = specialtySearch.isError ? [] : specialtySearch.data
  const found = doctorSearch.isError ? [] : mergeDoctorSearchResults(doctorSearch.data)
  const { clinics, doctors } = splitDoctorsAndClinic(found)

  if (!specialties.length && !found.length && !failed.length)
    return searches.some(({ isLoading }) => isLoading) ? (
      <LoadingRows picture={40} />
    ) : (
      <Box role="status" aria-live="polite" sx={{ paddingTop: '$px48', alignItems: 'center' }}>
        <ChatWithUs text={t('app:doctorSearchNoResults')} />
      </Box>
    )

  const rows = (results: DoctorSearchResult[]) =>
    results.map((result) => (
      <DoctorClinicListItem
        key={result.kivoId}
        doctorSearchResult={result}
        hasOnlineBooking={hasBooking(result)}
        onPress={() => openDetails(result)}
      />
    ))

  return (
    <>
      <Section title={t('app:doctorSearchResults.specialties')} items={specialties}>
        {(shown) => <SearchSpecialtyResult specialtiesList={shown} />}
      </Section>
      <Section title={t('app:doctorSearchResults.clinics')} items={clinics}>
        {rows}
      </Section>
      <Section title={t('app:doctorSearchResults.doctors')} items={doctors}>
        {rows}
      </Section>
      {failed.length > 0 && (
        <InlineError onPress={() => Promise.all(failed.map(({ refetch }) => refetch()))} />
      )}
    </>
  )
}

function Section<Item>({
  title,
  items,
  children,
}: {
  title: string
  items: Item[]
  children(shown: Item[]): ReactNode
}) {
  const [seeingAll, setSeeingAll] = useState(false)
  if (!items.length) return null
  const seeAll = items.length > FIRST_ROWS ? { seeingAll, toggle: () => setSeeingAll(!seeingAll) } : undefined
  return (
    <>
      <ResultHeader title={title} seeAll={seeAll} />
      {children(seeingAll ? items : items.slice(0, FIRST_ROWS))}
    </>
  )
}
