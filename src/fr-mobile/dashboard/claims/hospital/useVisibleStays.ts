import { useMemo } from 'react'
import { usePrivacySettingQuery } from '@/api-sdk/common/privacy'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPecRequestsQuery } from '@/api-sdk/fr/insurance/pecRequests'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { PecRequest } from '@/api-sdk/fr/records/policy'
import { useAppSelector } from '../../../store/hooks'
import type { AskedStay } from '../../../store/slices'
import { beneficiariesToShow } from '../../../policy/beneficiariesToShow'

const mayBeOf = ({ isCancelled, endDate }: Beneficiary, { careDate }: PecRequest) =>
  !isCancelled && (!endDate || careDate <= endDate)

const isSameStay = (one: AskedStay, other: PecRequest) =>
  one.careDate === other.careDate && one.establishment === other.establishment

/**
 * The household's requests for hospital stays. None tells whose stay it is, so the member sees only those that they have
 * asked for themselves, on this phone, and those that can't be of anybody who keeps their cares from them. Nothing is
 * visible until all `queries` have answered.
 */
export function useVisibleStays() {
  const userId = useCurrentUserId()
  const requests = useUserPecRequestsQuery(userId)
  const household = useBeneficiariesQuery(userId)
  const settings = usePrivacySettingQuery(userId)

  const asked = useAppSelector(({ askedStays }) => askedStays)

  const stays = useMemo(() => {
    if (!household.data || !settings.data) return undefined
    const seen = beneficiariesToShow(household.data, userId, settings.data)
    const hidden = household.data.filter((person) => !seen.includes(person))
    return requests.data?.filter(
      (stay) => asked.some((own) => isSameStay(own, stay)) || !hidden.some((person) => mayBeOf(person, stay)),
    )
  }, [requests.data, household.data, settings.data, asked, userId])

  return { stays, queries: [requests, household, settings] }
}
