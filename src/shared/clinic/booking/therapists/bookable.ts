/*
 * Loads the professionals who can be booked and prepares them for the screens. The hooks build on
 * each other: the first loads and narrows by specialty, the second adds filters and their
 * available values, the third fixes the specialty and sorts. The earliest availability is worked
 * out straight from the first.
 */
import { useMemo } from 'react'
import { MedicalAdminSpecialty, type MedicalAdminCountry } from '@/api-sdk/clinic/enums'
import { useMedicalAdminsWithBookingQuery } from '@/api-sdk/clinic/professionals'
import { listedSoFar } from '@/api-sdk/core'
import { datetimeFromString } from '@/foundation/dates'
import { useLanguage } from '@/foundation/texts'
import { filterValues, matching, soonestFirst, type Filters } from './choosing'

interface Search {
  app: string
  medicalSpecialties: readonly MedicalAdminSpecialty[]
  country?: MedicalAdminCountry
}

/** The list is empty until it is loaded. A refresh that fails keeps it, and sets no `error`. */
export function useBookableMedicalAdmins({ app, medicalSpecialties, country }: Search) {
  // A single specialty is sent with the query; several can't be, so the query then asks for all.
  const { data, isLoading, isIncomplete, error, refetch } = useMedicalAdminsWithBookingQuery({
    app,
    country,
    locale: useLanguage(),
    medicalSpecialty: medicalSpecialties.length === 1 ? medicalSpecialties[0] : undefined,
    includeOnLeave: true,
  })
  // Narrows the list by specialty in both cases. Callers should pass a constant array, because a
  // new one on each render would defeat the memo and those that depend on it.
  const medicalAdmins = useMemo(
    () => listedSoFar(data).filter(({ medicalSpecialty }) => medicalSpecialties.includes(medicalSpecialty)),
    [data, medicalSpecialties],
  )
  return { medicalAdmins, isLoading, isIncomplete, error: data ? null : error, refetch }
}

/** The available values are those of all professionals, so a filter never empties its own sheet. */
export function useMedicalAdminsBySpecialtiesAndLanguage(search: Search & Filters) {
  const { medicalAdmins, ...loading } = useBookableMedicalAdmins(search)
  const values = useMemo(() => filterValues(medicalAdmins), [medicalAdmins])
  return { ...loading, ...values, medicalAdmins: matching(medicalAdmins, search) }
}

/**
 * A constant, so that the memoized list keeps its identity between renders.
 */
const PSYCHOLOGISTS = [MedicalAdminSpecialty.Psychologist]

type TherapistSearch = Omit<Search, 'medicalSpecialties'> & Filters & { medicalAdminIds?: readonly string[] }

export function useTherapistsSortedByAvailability({ medicalAdminIds, ...search }: TherapistSearch) {
  const { medicalAdmins, ...rest } = useMedicalAdminsBySpecialtiesAndLanguage({
    ...search,
    medicalSpecialties: PSYCHOLOGISTS,
  })
  // Without medicalAdminIds the test gives undefined and everyone stays; an empty list, in
  // contrast, keeps nobody.
  const wanted = medicalAdmins.filter(({ id }) => medicalAdminIds?.includes(id) ?? true)
  return { ...rest, therapists: soonestFirst(wanted) }
}

export function useEarliestAvailability(app: string, medicalSpecialties: readonly MedicalAdminSpecialty[]) {
  const { medicalAdmins, ...loading } = useBookableMedicalAdmins({ app, medicalSpecialties })
  // Times that aren't finite are dropped, as a single NaN would make the minimum NaN.
  const starts = medicalAdmins
    .map(({ booking }) => datetimeFromString(booking?.cachedNextAvailability ?? '').getTime())
    .filter(Number.isFinite)
  // The minimum of no numbers is Infinity, which makes an invalid date, so an empty list gives
  // undefined instead.
  return { ...loading, earliestAvailability: starts.length > 0 ? new Date(Math.min(...starts)) : undefined }
}
