import { useFavoriteAndSuggestedHealthProfessionalsQuery } from '../../care-finder/favorites'
import { getFavoriteAndBookableHealthProfessionalFromTag } from '../../care-finder/specialityTags'

/** Tells whether the member has somebody of that speciality whom they can call or book. */
export function useHasBookableHealthProfessional() {
  const { data } = useFavoriteAndSuggestedHealthProfessionalsQuery()
  return (tag: string | undefined) => Boolean(getFavoriteAndBookableHealthProfessionalFromTag(data, tag))
}
