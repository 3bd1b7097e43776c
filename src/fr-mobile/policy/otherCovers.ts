import { isSameId, useCurrentUserId, type Id } from '@/api-sdk/core'
import { insuredUserStates } from '@/api-sdk/fr/insurance/userStateRules'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import type { UserState } from '@/api-sdk/fr/records/user'
import { addMonths, formatDate, parseDate, readToday } from '@/foundation/dates'

/** The member's covers under other policies, before this one and after it. Undefined until they are known. */
export function useOtherCovers(policyId: Id | undefined) {
  const states = useUserStatesQuery(useCurrentUserId(), false, false).data
  return states?.filter(
    (state) => insuredUserStates.includes(state.type) && !isSameId(state.policyId, policyId),
  )
}

/** By law, a care can be claimed for two years. */
const MONTHS_TO_CLAIM = 24

/** Whether a care that is claimed today may have taken place under one of these covers. */
export function mayStillBeClaimed(covers: Pick<UserState, 'isStarted' | 'endDate'>[], today = readToday()) {
  const oldestDay = formatDate(addMonths(parseDate(today), -MONTHS_TO_CLAIM), 'yyyy-mm-dd')
  return covers.some(({ isStarted, endDate }) => isStarted && (endDate ?? today) >= oldestDay)
}
