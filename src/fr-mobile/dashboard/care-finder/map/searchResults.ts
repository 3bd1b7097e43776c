import type { FieldShapes } from '@/api-sdk/core'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import { getDistanceFromCoordinatesInM } from '@/shared/common-mobile/places/distances'

/** One place of practice in the search index, or a store of the optical network. */
export interface HealthProfessionalSearchResult {
  objectId: string
  /** A store has neither id. */
  healthProfessionalId?: number
  healthProfessionalPlaceOfPracticeId?: string
  displayName?: string
  gender?: string | null
  emoji?: string
  executantSpecialityId?: string
  executantSpecialityLabel?: string
  street?: string
  city?: string
  postalCode?: string
  sector?: string
  optam?: boolean
  reimbursementIsBasedOnOptamAndSector?: boolean
  geoloc?: Coordinates
  reviewCompletedCount?: number
  reviewRating?: number | null
  reviewTraits?: Record<string, number>
  /** A store's identity and contacts. */
  finess?: string
  phone?: string
  email?: string
  /** In metres from the centre of the search. The app adds it. */
  distance?: number
}

export const searchResultShape: FieldShapes<HealthProfessionalSearchResult> = {
  objectId: 'string',
  'healthProfessionalId?': 'number',
  'healthProfessionalPlaceOfPracticeId?': 'string',
  'displayName?': 'string',
  'emoji?': 'string',
  'executantSpecialityLabel?': 'string',
  'street?': 'string',
  'city?': 'string',
  'postalCode?': 'string',
  'geoloc?': { lat: 'number', lng: 'number' },
  'reviewRating?': 'number',
  'reviewTraits?': { '*': 'number' },
  'phone?': 'string',
  'email?': 'string',
}

export const isRecommended = ({ reviewRating }: HealthProfessionalSearchResult) => Boolean(reviewRating)

/** What is tracked of an answer. `shown` is what remains of its hits. */
export const searchSubmitted = (
  screen: 'map' | 'list',
  text: string,
  hits: HealthProfessionalSearchResult[],
  shown = hits,
) => ({
  name: 'search_submitted',
  properties: {
    name: `kivo_map_search_${screen}`,
    text,
    number_results: shown.length,
    number_of_recommended_results: hits.filter(isRecommended).length,
  },
  options: { sendToCustomerIo: true },
})

/** The record that the display rules read. A store's has the id 0, which is nobody's. */
export function mapToHealthProfessional(result: HealthProfessionalSearchResult): HealthProfessional {
  const { reviewCompletedCount: completedCount, reviewRating: rating, reviewTraits: traits } = result
  return {
    id: result.healthProfessionalId ?? 0,
    name: result.displayName,
    gender: result.gender,
    placeOfPractices: [
      {
        id: result.healthProfessionalPlaceOfPracticeId ?? '',
        executantSpecialityId: result.executantSpecialityId,
        executantSpecialityLabel: result.executantSpecialityLabel,
        emoji: result.emoji,
        street: result.street,
        city: result.city,
        postalCode: result.postalCode,
        sector: result.sector,
        optam: result.optam,
        geoloc: result.geoloc,
        reimbursementIsBasedOnOptamAndSector: result.reimbursementIsBasedOnOptamAndSector,
        review: completedCount && rating ? { completedCount, rating, traits: traits ?? {} } : undefined,
      },
    ],
  }
}

/** The nearest first, and those without a position last. */
export function sortHealthProfessionalSearchResultsOnDistance(
  results: HealthProfessionalSearchResult[],
  center?: Coordinates,
): HealthProfessionalSearchResult[] {
  if (!center) return results
  return results
    .map((result) => ({ ...result, distance: getDistanceFromCoordinatesInM(center, result.geoloc) }))
    .sort((a, b) => (a.distance ?? Number.MAX_VALUE) - (b.distance ?? Number.MAX_VALUE))
}

const isSameDoor = (a: HealthProfessionalSearchResult, b: HealthProfessionalSearchResult) =>
  a.healthProfessionalId === b.healthProfessionalId &&
  !!a.geoloc &&
  a.geoloc.lat === b.geoloc?.lat &&
  a.geoloc.lng === b.geoloc.lng

/** The recommended first, each group by distance, and each professional once at each position. */
export function orderForMap(results: HealthProfessionalSearchResult[], center?: Coordinates) {
  const sorted = sortHealthProfessionalSearchResultsOnDistance(results, center)
  return [...sorted.filter(isRecommended), ...sorted.filter((result) => !isRecommended(result))].filter(
    (result, index, all) => !all.slice(0, index).some((earlier) => isSameDoor(earlier, result)),
  )
}
