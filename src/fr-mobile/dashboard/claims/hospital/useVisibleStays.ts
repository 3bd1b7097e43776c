import { useMemo } from 'react'
import { usePrivacySettingQuery } from '@/api-sdk/common/privacy'
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { usePolicyPecRequestsQuery, useUserPecRequestsQuery } from '@/api-sdk/fr/insurance/pecRequests'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { PecRequest } from '@/api-sdk/fr/records/policy'
import { newestFirst } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { useAppSelector } from '../../../store/hooks'
import type { AskedStay } from '../../../store/slices'
import { beneficiariesToShow } from '../../../policy/beneficiariesToShow'
import { useOtherCovers } from '../../../policy/otherCovers'

const mayBeOf = ({ isCancelled, endDate }: Beneficiary, { careDate }: PecRequest) =>
  !isCancelled && (!endDate || careDate <= endDate)

const isSameStay = (one: AskedStay, other: PecRequest) =>
  one.careDate === other.careDate && one.establishment === other.establishment

/**
 * The stays that the member has asked for here, and that began under the cover before the present one. Its policy alone
 * tells of them, and the hospital may still ask for the agreement.
 */
function useStaysBefore(asked: AskedStay[]) {
  const [before] = listedSoFar(useOtherCovers())
    .filter(({ isEnded }) => isEnded)
    .sort((a, b) => newestFirst(a.endDate, b.endDate))
  const lastDay = before?.endDate ?? ''
  const isAsked = asked.some(({ careDate }) => careDate <= lastDay)
  const { data } = usePolicyPecRequestsQuery(isAsked ? before?.policyId : undefined)
  return useMemo(
    () =>
      listedSoFar(data).filter(
        (stay) => stay.careDate <= lastDay && asked.some((own) => isSameStay(own, stay)),
      ),
    [data, lastDay, asked],
  )
}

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
  const staysBefore = useStaysBefore(asked)

  const stays = useMemo(() => {
    const family = household.data
    if (!family || !settings.data) return undefined
    const mayBeHidden = (stay: PecRequest) => {
      // A stay to come may also be the member's own, as long as they are covered.
      const day = stay.careDate && stay.careDate < today ? stay.careDate : today
      const seen = beneficiariesToShow(family, userId, settings.data, day)
      return family.some((person) => !seen.includes(person) && mayBeOf(person, stay))
    }
    const present = requests.data
    if (!present) return undefined
    return [
      ...present.filter((stay) => asked.some((own) => isSameStay(own, stay)) || !mayBeHidden(stay)),
      // The insurer may have taken one over to the new policy.
      ...staysBefore.filter((stay) => !present.some((one) => isSameStay(one, stay))),
    ]
  }, [requests.data, household.data, settings.data, asked, staysBefore, userId, today])

  return { stays, queries: [requests, household, settings] }
}
