import { SessionEndedError } from '@/api-sdk/core'
import {
  useCollectCollectiveChallengeRewardMutation,
  useGetWalkCollectiveChallengeProgress,
} from '@/api-sdk/fr/walk'
import { logger } from '../logger'

/** Takes a gift. It fails unless the member has it now. */
export function useCollectReward() {
  const { mutateAsync: collect } = useCollectCollectiveChallengeRewardMutation()
  const { refetch } = useGetWalkCollectiveChallengeProgress()

  return async function collectReward(rewardId: string) {
    try {
      await collect({ rewardId })
    } catch (error) {
      if (error instanceof SessionEndedError) throw error
      // Only the answer may have been lost. The failure has already started a refresh, which this one joins.
      const { data } = await refetch({ cancelRefetch: false })
      const isCollected = data?.collectedRewards.some(({ id }) => id === rewardId) === true
      logger.warn('A collective reward got no good answer', { rewardId, isCollected, error })
      if (!isCollected) throw error
    }
  }
}
