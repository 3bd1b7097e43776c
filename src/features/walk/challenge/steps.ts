// Where the company stands on its path: milestones, and the gifts that follow some of them.
import type { WalkCollectiveChallengeMilestone as Milestone } from '@/api-sdk/content/gamification'
import type { WalkCollectiveChallengeProgress as Counts } from '@/api-sdk/fr/walk'

export interface MilestoneStep {
  type: 'milestone'
  reached: boolean
  data: Milestone
  doNotEnlarge?: false
}

export interface RewardStep {
  type: 'reward'
  /** As the milestone before it. */
  reached: boolean
  collected: boolean
  data: { id: string; points: number }
  doNotEnlarge: true
}

export type CollectiveChallengeStep = MilestoneStep | RewardStep

export const isMilestone = (step: CollectiveChallengeStep): step is MilestoneStep => step.type === 'milestone'
export const isReward = (step: CollectiveChallengeStep): step is RewardStep => step.type === 'reward'

/** A gift that waits to be taken. */
export const isOpenReward = (step: CollectiveChallengeStep): step is RewardStep =>
  isReward(step) && step.reached && !step.collected

/** Milestones behind the start line, with the part of the way to the next one. */
export function getMilestonesWalked(steps: number, targetSteps: number, milestonesCount: number) {
  const reachable = milestonesCount - 1
  return Math.min((reachable * steps) / targetSteps || 0, reachable)
}

export function computeCollectiveChallengeProgress(
  totalStepsCount: number,
  targetStepsCount: number,
  milestones: readonly Milestone[],
  collectedRewards: Counts['collectedRewards'],
) {
  const reachedMilestonesCount = Math.floor(
    getMilestonesWalked(totalStepsCount, targetStepsCount, milestones.length),
  )
  const steps = milestones.flatMap((milestone, index): CollectiveChallengeStep[] => {
    const reached = index <= reachedMilestonesCount
    const step: MilestoneStep = { type: 'milestone', reached, data: milestone }
    const points = milestone.pointsRewardFollowingTheMilestone
    if (!points) return [step]
    const id = `reward:${milestone.code}`
    const collected = collectedRewards.some((reward) => reward.id === id)
    return [step, { type: 'reward', reached, collected, data: { id, points }, doNotEnlarge: true }]
  })
  return { reachableMilestonesCount: milestones.length - 1, reachedMilestonesCount, steps }
}

/** How many steps from the start line to a milestone. */
export const getStepsToMilestone = (code: string, milestones: readonly Milestone[], targetSteps: number) =>
  Math.round(
    (milestones.findIndex((milestone) => milestone.code === code) / (milestones.length - 1)) * targetSteps,
  )

/** The earlier of where the company is and the first gift that isn't taken. -1 is the top of the path. */
export function getFirstInterestingStep(steps: readonly CollectiveChallengeStep[]) {
  const lastReached = steps.findIndex(({ reached }) => !reached) - 1
  const firstGift = steps.findIndex((step) => isReward(step) && !step.collected)
  return Math.max(Math.min(lastReached, firstGift), -1)
}

/** The berries that all players together have won. */
export const getBerriesOfAccount = (steps: readonly CollectiveChallengeStep[], playersCount: number) =>
  steps
    .filter(isReward)
    .filter(({ reached }) => reached)
    .reduce((sum, { data }) => sum + data.points, 0) * playersCount

const KMS_PER_STEP = 0.000762

export const getKilometres = (steps: number) => Math.round(steps * KMS_PER_STEP)
