import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { insuredUserStates } from '@/api-sdk/fr/insurance/userStateRules'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import type { UserState } from '@/api-sdk/fr/records/user'
import { addMonths, formatDate, parseDate, readToday } from '@/foundation/dates'

/** The member's covers before the present one, after it and beside it. Undefined until they are known. */
export function useOtherCovers() {
  const userId = useCurrentUserId()
  const policy = useUserPolicyQuery(userId).data
  const states = useUserStatesQuery(userId, false, false).data
  if (policy === undefined) return undefined
  return states?.filter(
    ({ type, policyId }) => insuredUserStates.includes(type) && !isSameId(policyId, policy?.id),
  )
}

/** By law, a care can be claimed for two years. */
const MONTHS_TO_CLAIM = 24

/** Whether a care that is claimed today may have taken place under one of these covers. */
export function mayStillBeClaimed(covers: Pick<UserState, 'isStarted' | 'endDate'>[], today = readToday()) {
  const oldestDay = formatDate(addMonths(parseDate(today), -MONTHS_TO_CLAIM), 'yyyy-mm-dd')
  return covers.some(({ isStarted, endDate }) => isStarted && (endDate ?? today) >= oldestDay)
}
