import { useCurrentUserId } from '@/api-sdk/core'
import { PrevoyanceWorkStoppageStatus } from '@/api-sdk/fr/enums/prevoyance'
import { useUserAllPrevoyanceContractsQuery } from '@/api-sdk/fr/insurance/contracts'
import { useMemberPrevoyanceEventsQuery } from '@/api-sdk/fr/prevoyance/events'
import { useToday } from '@/foundation/today'

/**
 * Whether Kivo makes up for none of the member's income, should they fall ill. What began under a former job's contract may
 * still be paid by it. False until all that is known.
 */
export function useHasNoPrevoyance() {
  const userId = useCurrentUserId()
  const today = useToday()
  // Those of a job to come are among them.
  const contracts = useUserAllPrevoyanceContractsQuery(userId, undefined)
  const isPaidByNobody = useMemberPrevoyanceEventsQuery(userId).data?.every(
    ({ endDate, workStoppageStatus }) =>
      (endDate && endDate < today) || workStoppageStatus?.startsWith(PrevoyanceWorkStoppageStatus.Refused),
  )
  return contracts.data?.length === 0 && !contracts.isIncomplete && isPaidByNobody === true
}
