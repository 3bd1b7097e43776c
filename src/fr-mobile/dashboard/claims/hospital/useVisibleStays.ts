import { useMemo } from 'react'
import { usePrivacySettingQuery } from '@/api-sdk/common/privacy'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPecRequestsQuery } from '@/api-sdk/fr/insurance/pecRequests'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { PecRequest } from '@/api-sdk/fr/records/policy'
import { useToday } from '@/foundation/today'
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
  const today = useToday()

  const stays = useMemo(() => {
    const family = household.data
    if (!family || !settings.data) return undefined
    const mayBeHidden = (stay: PecRequest) => {
      // A stay to come may also be the member's own, as long as they are covered.
      const day = stay.careDate < today ? stay.careDate : today
      const seen = beneficiariesToShow(family, userId, settings.data, day)
      return family.some((person) => !seen.includes(person) && mayBeOf(person, stay))
    }
    return requests.data?.filter((stay) => asked.some((own) => isSameStay(own, stay)) || !mayBeHidden(stay))
  }, [requests.data, household.data, settings.data, asked, userId, today])

  return { stays, queries: [requests, household, settings] }
}
