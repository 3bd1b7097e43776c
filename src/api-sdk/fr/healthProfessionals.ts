import { convertObjectKeysToSnakeCase } from '../core/caseConversion'
import { mutation, query, search, url, type CallerOptions, type Id } from '../core/endpoints'
import { QueryKeyTag } from './keys'
import {
  executantSpecialityShape,
  healthProfessionalShape,
  type ExecutantSpeciality,
  type HealthProfessional,
} from './records/healthProfessional'

const TAG = QueryKeyTag.HealthProfessionalApi

interface ListOf {
  insuranceProfileId: Id | null | undefined
  onlyFavorites?: boolean
}

export const getUseHealthProfessionalQueryKey = ({ healthProfessionalId }: { healthProfessionalId: Id }) => [
  TAG,
  { healthProfessionalId },
  'healthProfessional',
]

export const getUseHealthProfessionalsByInsuranceProfileQueryKey = ({
  insuranceProfileId,
  onlyFavorites,
}: ListOf) => [
  TAG,
  { insuranceProfileId },
  'healthProfessionals',
  ...(onlyFavorites ? [{ onlyFavorites }] : []),
]

export const useHealthProfessionalQuery = query((healthProfessionalId: Id) => ({
  key: getUseHealthProfessionalQueryKey({ healthProfessionalId }),
  get: url<HealthProfessional>`/health_professionals/${healthProfessionalId}`,
  shape: healthProfessionalShape,
  rule: 'fixed',
}))

const useListQuery = query((list: ListOf) => ({
  key: getUseHealthProfessionalsByInsuranceProfileQueryKey(list),
  get: search(
    url<HealthProfessional[]>`/insurance_profiles/${list.insuranceProfileId}/health_professionals`,
    {
      only_favorites: list.onlyFavorites || null,
    },
  ),
  shape: [healthProfessionalShape],
}))

export const useHealthProfessionalsByInsuranceProfileQuery = (
  insuranceProfileId: ListOf['insuranceProfileId'],
  { onlyFavorites, ...options }: CallerOptions<HealthProfessional[]> & { onlyFavorites?: boolean } = {},
) => useListQuery({ insuranceProfileId, onlyFavorites }, options)

export const useExecutantSpecialitiesQuery = query(() => ({
  key: [TAG, {}, 'executant_specialities'],
  get: url<ExecutantSpeciality[]>`/executant_specialities`,
  shape: [executantSpecialityShape],
}))

type AddressBookEntry = { healthProfessionalId: Id } & Omit<HealthProfessional, 'id' | 'placeOfPractices'>

/** The change shows at once in the detail and in the profile's full list, and is taken back when it fails. */
export function useCreateOrUpdateAddressBookEntryMutation({ insuranceProfileId }: ListOf) {
  const useWrite = mutation({
    ifLost: 'again',
    send: ({ healthProfessionalId, ...entry }: AddressBookEntry, { api }) =>
      api.post(
        url`/health_professionals/${healthProfessionalId}/address_book_entries`,
        convertObjectKeysToSnakeCase(entry),
      ),
    edits: ({ healthProfessionalId, ...entry }) => {
      const edit = (one: HealthProfessional) => (one.id === healthProfessionalId ? { ...one, ...entry } : one)
      const list = getUseHealthProfessionalsByInsuranceProfileQueryKey({ insuranceProfileId })
      return [
        { key: list, to: (all: HealthProfessional[]) => all.map(edit), restore: true },
        { key: getUseHealthProfessionalQueryKey({ healthProfessionalId }), to: edit, restore: true },
      ]
    },
    refresh: () => [[TAG]],
  })
  return useWrite()
}

interface Review {
  /** Set to change a review that exists. */
  healthProfessionalPlaceOfPracticeReviewId?: Id
  [field: string]: unknown
}

export const useCreateOrUpdatePlaceOfPracticeReviewResponseReviewMutation = mutation({
  ifLost: 'unknown',
  send: ({ healthProfessionalPlaceOfPracticeReviewId: id, ...review }: Review, { api }) => {
    const body = convertObjectKeysToSnakeCase(review)
    return id
      ? api.patch(url`/health_professional_place_of_practice_reviews/${id}`, body)
      : api.post('/health_professional_place_of_practice_reviews', body)
  },
  refresh: () => [[TAG]],
})
