import { useMemo } from 'react'
import { usePrivacySettingQuery } from '@/api-sdk/common/privacy'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPecRequestsQuery } from '@/api-sdk/fr/insurance/pecRequests'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { PecRequest } from '@/api-sdk/fr/records/policy'
import { beneficiariesToShow } from '../../../policy/beneficiariesToShow'

type Stay = Pick<PecRequest, 'careDate'>

const mayBeOf = ({ isCancelled, endDate }: Beneficiary, { careDate }: Stay) =>
  !isCancelled && (!endDate || careDate <= endDate)

/**
 * The household's requests for hospital stays. None tells whose stay it is, so the member sees only those that can't be
 * of anybody who keeps their cares from them. Nothing is visible until all `queries` have answered.
 */
export function useVisibleStays() {
  const userId = useCurrentUserId()
  const requests = useUserPecRequestsQuery(userId)
  const household = useBeneficiariesQuery(userId)
  const settings = usePrivacySettingQuery(userId)

  const isVisible = useMemo(() => {
    if (!household.data || !settings.data) return undefined
    const seen = beneficiariesToShow(household.data, userId, settings.data)
    const hidden = household.data.filter((person) => !seen.includes(person))
    return (stay: Stay) => !hidden.some((person) => mayBeOf(person, stay))
  }, [household.data, settings.data, userId])

  const stays = useMemo(() => isVisible && requests.data?.filter(isVisible), [isVisible, requests.data])
  return { stays, isVisible, queries: [requests, household, settings] }
}
