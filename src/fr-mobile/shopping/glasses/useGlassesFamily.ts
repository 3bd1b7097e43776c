import { isSameId, UnexpectedAnswerError, useCurrentUserId, type QueryResult } from '@/api-sdk/core'
import { useEyewearUserEligibilityQuery } from '@/api-sdk/fr/eyewear'
import {
  useEyewearBeneficiariesEligibilityQuery,
  type EyewearBeneficiaryEligibility,
} from '@/api-sdk/fr/glassesOrders'
import { isChild } from '../../identity/family'
import { isMember } from '../../policy/isMember'
import { useGrownUps } from './useGrownUps'

/**
 * Who in the family may get glasses. If the app can't read that list, the household stands in: the member goes by their own
 * record, and a child always may. Of the others, nobody knows.
 */
export function useGlassesFamily(options?: {
  enabled?: boolean
}): QueryResult<EyewearBeneficiaryEligibility[]> {
  const userId = useCurrentUserId()
  const listed = useEyewearBeneficiariesEligibilityQuery(options)
  const isUnread = listed.error instanceof UnexpectedAnswerError
  const own = useEyewearUserEligibilityQuery({ enabled: isUnread }).data
  const { household, grownUpIds = [] } = useGrownUps()
  if (!isUnread || !own || !household.data) return listed

  const covered = household.data.filter(({ isActive }) => isActive)
  const family = covered.map((person) => {
    const { userId: id, firstName, type } = person
    const isYoung = isChild(person) && !grownUpIds.some((one) => isSameId(one, id))
    const right = isMember(person, userId) ? own : { canSubmitOrder: isYoung }
    return { ...right, userId: id, firstName: firstName ?? '', type, canSubmitOrder: !!right.canSubmitOrder }
  })
  return { ...household, data: family, refetch: listed.refetch }
}
