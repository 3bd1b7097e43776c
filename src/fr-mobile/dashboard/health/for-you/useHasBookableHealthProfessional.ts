import { useFavoriteAndSuggestedHealthProfessionalsQuery } from '../../care-finder/favorites'
import { getFavoriteAndBookableHealthProfessionalFromTag } from '../../care-finder/specialityTags'

/** Tells whether the member has somebody of that speciality whom they can call or book. */
export function useHasBookableHealthProfessional() {
  const { data, isInitialLoading } = useFavoriteAndSuggestedHealthProfessionalsQuery()
  return {
    isLoading: isInitialLoading,
    hasBookable: (tag: string | undefined) =>
      Boolean(getFavoriteAndBookableHealthProfessionalFromTag(data, tag)),
  }
}
