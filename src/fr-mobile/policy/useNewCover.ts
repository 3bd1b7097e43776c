import { useCurrentUserId } from '@/api-sdk/core'
import { insuredUserStates, type IndexedUserStates } from '@/api-sdk/fr/insurance/userStateRules'
import { useIndexedUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { useToday } from '@/foundation/today'
import { isCoveredOn } from './coverPeriod'

/**
 * The cover that was to come when the server last answered, and has begun since. Without a line, the phone then knows only
 * the policy before it, and neither the card nor the guarantees of the new one.
 */
export const findNewCover = ({ byStatus }: IndexedUserStates, today: string) =>
  byStatus.future.find((state) => insuredUserStates.includes(state.type) && isCoveredOn(today, state))

export const useNewCover = () => findNewCover(useIndexedUserStatesQuery(useCurrentUserId()).data, useToday())
