import { usePrivacySettingQuery } from '@/api-sdk/common/privacy'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPecRequestsQuery } from '@/api-sdk/fr/insurance/pecRequests'
import { beneficiariesToShow } from '../../../policy/beneficiariesToShow'

/**
 * The household's requests for hospital stays. None tells whose stay it is, so a member from whom anybody of the
 * household keeps their cares sees none at all.
 */
export function useVisibleStays() {
  const userId = useCurrentUserId()
  const requests = useUserPecRequestsQuery(userId)
  const household = useBeneficiariesQuery(userId).data
  const settings = usePrivacySettingQuery(userId).data
  const seesAll = household && beneficiariesToShow(household, userId, settings).length === household.length
  return { stays: seesAll ? requests.data : undefined, requests }
}
