import type { GamificationAchievement } from '@/api-sdk/content/gamification'
import type { BriskWalk } from './briskWalks'

/** By the number of goals reached. */
const TITLES = [
  ['walkingChallenge:brisk.result.failure.title'],
  [
    'walkingChallenge:brisk.result.success.milestone1.title1',
    'walkingChallenge:brisk.result.success.milestone1.title2',
    'walkingChallenge:brisk.result.success.milestone1.title3',
    'walkingChallenge:brisk.result.success.milestone1.title4',
  ],
  [
    'walkingChallenge:brisk.result.success.milestone2.title1',
    'walkingChallenge:brisk.result.success.milestone2.title2',
  ],
  [
    'walkingChallenge:brisk.result.success.milestone3.title1',
    'walkingChallenge:brisk.result.success.milestone3.title2',
    'walkingChallenge:brisk.result.success.milestone3.title3',
  ],
] as const

export type BriskScore = 0 | 1 | 2 | 3

export interface BriskWalkResult {
  succeeded: boolean
  score: BriskScore
  title: (typeof TITLES)[number][number]
  subtitle:
    'walkingChallenge:brisk.result.success.subtitle' | 'walkingChallenge:brisk.result.failure.subtitle'
  /** That of the highest goal reached, the only one that is rewarded. */
  datoAchievement?: GamificationAchievement
}

interface Walked {
  brisk: BriskWalk
  steps: number
  achievements: readonly GamificationAchievement[] | undefined
  /** Picks one of the titles: from 0 to just below 1. */
  chance: number
}

export const isSuccess = ({ milestones: [first] }: BriskWalk, steps: number) =>
  first !== undefined && steps >= first.steps

export function getBriskWalkResult({ brisk, steps, achievements, chance }: Walked): BriskWalkResult {
  const reached = brisk.milestones.filter((milestone) => steps >= milestone.steps)
  const score = reached.length as BriskScore
  const titles = TITLES[score]
  const code = reached.at(-1)?.code
  return {
    succeeded: score > 0,
    score,
    title: titles[Math.floor(chance * titles.length)] ?? titles[0],
    subtitle: `walkingChallenge:brisk.result.${score ? 'success' : 'failure'}.subtitle`,
    datoAchievement: achievements?.find((achievement) => achievement.code === code),
  }
}
