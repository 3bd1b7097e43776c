import { useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceProfileQuery, useRelatedProfilesQuery } from '@/api-sdk/fr/insurance/insuranceProfile'

/** The other adults of the member's policy. Absent until they are known; none for a member without a profile. */
export function useRelatives() {
  const profile = useInsuranceProfileQuery(useCurrentUserId())
  const related = useRelatedProfilesQuery(profile.data?.id)
  const adults = related.data
    ?.filter(({ type }) => type !== 'child')
    .map((one) => ({ ...one, firstName: one.firstName ?? '' }))
  return {
    insuranceProfileId: profile.data?.id,
    relatedProfiles: profile.data === null ? [] : adults,
    queries: [profile, related],
  }
}
