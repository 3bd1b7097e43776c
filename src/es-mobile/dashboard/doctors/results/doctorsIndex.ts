import { mapAlgoliaItem, type DoctorRecord } from '@/api-sdk/es/doctorRecords'
import { Logger } from '@/foundation/logger'
import type { MapRegion } from '@/platform/mapRegion'
import { openSearchIndex, type SearchParameters } from '@/platform/searchService'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import type { EsConfig } from '../../../config'
import { findBookableActivity } from './activities'

export interface DoctorFilters {
  specialties?: string[]
  topRated?: boolean
  languages?: string[]
  onlineBooking?: boolean
  hospitalsOnly?: boolean
  /** A clinic, by all the numbers that the index knows it by, and its doctors. */
  clinicZirIds?: string[]
}

export interface DoctorQuestion {
  searchText?: string
  region?: MapRegion
  /** The nearest come first. */
  position?: Coordinates
  /** In metres. Without it, any distance. */
  aroundRadius?: number
  filters?: DoctorFilters
  maxResults?: number
}

/** South, west, north, east. A tenth of the height is left out at each end, where bars and cards lie. */
export const buildAlgoliaRegion = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) => [
  latitude - 0.4 * latitudeDelta,
  longitude - longitudeDelta / 2,
  latitude + 0.4 * latitudeDelta,
  longitude + longitudeDelta / 2,
]

/** Values come from routes too: between quotes, none can add a condition of its own. */
const anyOf = (attribute: string, values: string[] = []) =>
  values.length > 0 && `(${values.map((value) => `${attribute}:${JSON.stringify(value)}`).join(' OR ')})`

const toFilterText = ({ specialties, languages, topRated, hospitalsOnly, clinicZirIds }: DoctorFilters) =>
  [
    // A record may lack the field.
    'NOT is_displayed_in_find_a_doctor:false',
    anyOf('specialty_codes', specialties),
    anyOf('doctor_languages', languages),
    anyOf('clinic_zir_id', clinicZirIds),
    topRated && 'is_top_rated:true',
    hospitalsOnly && 'is_hospital:true',
  ]
    .filter(Boolean)
    .join(' AND ')

/** A new client for each search, so that no answer is remembered outside the query cache. */
async function ask(config: EsConfig, parameters: SearchParameters) {
  const application = { appId: config.ALGOLIA_APP_ID, apiKey: config.ALGOLIA_API_KEY }
  const answer = await openSearchIndex<DoctorRecord>(application, config.ALGOLIA_DOCTORS_INDEX)
    .search(parameters)
    .catch(({ name }: Error) => {
      // The kit's errors carry the request: what the member looks for, and where they are.
      const error = new Error(`The search for doctors failed: ${name}`)
      Logger.error('Search doctors - Algolia error occurred', { error })
      throw error
    })
  return (answer?.hits ?? []).map(mapAlgoliaItem)
}

/** Rejects with an error that is safe to log. */
export async function searchDoctors(config: EsConfig, question: DoctorQuestion) {
  const { searchText = '', region, position, aroundRadius, filters = {}, maxResults = 1000 } = question
  const results = await ask(config, {
    query: searchText,
    hitsPerPage: maxResults,
    filters: toFilterText(filters),
    ...(region && { insideBoundingBox: [buildAlgoliaRegion(region)] }),
    ...(position && {
      aroundLatLng: `${position.lat}, ${position.lng}`,
      aroundRadius: aroundRadius ?? 'all',
    }),
  })
  if (!filters.onlineBooking) return results
  return results
    .map((result) => ({
      ...result,
      bookableActivities: (result.bookableActivities ?? []).filter(
        ({ specialty }) => filters.specialties?.includes(specialty) ?? true,
      ),
    }))
    .filter((result) => findBookableActivity(result))
}

export const findDoctor = async (config: EsConfig, kivoId: string) =>
  (await ask(config, { filters: `objectID:${JSON.stringify(kivoId)}`, hitsPerPage: 1 })).at(0)
