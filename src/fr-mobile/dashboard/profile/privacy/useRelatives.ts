import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceProfileQuery, useRelatedProfilesQuery } from '@/api-sdk/fr/insurance/insuranceProfile'

/**
 * Whoever else can look at the member's policy: the other adults and, unless they are left out, the children with an
 * account. Absent until they are known; none for a member without a profile.
 */
export function useRelatives(onlyAdults = false) {
  const userId = useCurrentUserId()
  const profile = useInsuranceProfileQuery(userId)
  const related = useRelatedProfilesQuery(profile.data?.id)
  const family = useBeneficiariesQuery(userId)
  const accounts = family.data?.filter(({ hasAccount }) => hasAccount)
  const relatives =
    accounts &&
    related.data
      ?.filter(
        ({ type, id }) =>
          type !== 'child' ||
          (!onlyAdults && accounts.some(({ insuranceProfileId }) => isSameId(insuranceProfileId, id))),
      )
      .map((one) => ({ ...one, firstName: one.firstName ?? '' }))
  return {
    insuranceProfileId: profile.data?.id,
    relatedProfiles: profile.data === null ? [] : relatives,
    queries: [profile, related, family],
  }
}
