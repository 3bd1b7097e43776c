import { useMemo } from 'react'
import { useWalkCollectiveChallenge } from '@/api-sdk/content/gamification'
import { useGetWalkCollectiveChallengeProgress, useGetWalkEligibilityQuery } from '@/api-sdk/fr/walk'
import { DAY_MS, getRemainingDurationToTarget } from '../calendar'
import { computeCollectiveChallengeProgress } from './steps'

/** The challenge of the member's company. Without one, there is no `state`. */
export function useCollectiveChallengeState() {
  const query = useGetWalkEligibilityQuery()
  const challenge = query.data?.collectiveChallenge
  if (!challenge) return { query }
  const { code: challengeCode, endDate, isOngoing } = challenge
  const remainingDays = isOngoing
    ? Math.floor(getRemainingDurationToTarget(new Date(endDate)) / DAY_MS)
    : null
  return { query, state: { isOngoing, remainingDays, challengeCode } }
}

/** How far the company is. Until the answers are there, and without a challenge, there is no `progress`. */
export function useCollectiveChallengeProgress() {
  const { query, state } = useCollectiveChallengeState()
  const counts = useGetWalkCollectiveChallengeProgress({ enabled: state !== undefined })
  const content = useWalkCollectiveChallenge({ code: state?.challengeCode })
  const computed = useMemo(() => {
    if (!content.data || !counts.data) return undefined
    const { title, milestones } = content.data
    const { totalStepsCount, targetStepsCount, playersCount, collectedRewards } = counts.data
    return {
      title,
      milestones,
      totalStepsCount,
      targetStepsCount,
      playersCount,
      ...computeCollectiveChallengeProgress(totalStepsCount, targetStepsCount, milestones, collectedRewards),
    }
  }, [content.data, counts.data])

  return {
    // Without a challenge, nothing else is worth waiting for.
    queries: state ? [query, counts, content] : [query],
    progress: state && computed && { ...computed, state },
  }
}

export type CollectiveChallengeProgress = NonNullable<
  ReturnType<typeof useCollectiveChallengeProgress>['progress']
>
