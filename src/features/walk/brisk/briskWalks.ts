/** The two brisk walks of a day, between which the member chooses. */
export type BriskType = '10min' | '20min'

export interface BriskMilestone {
  steps: number
  /** Of the achievement that it earns. */
  code: string
}

export interface BriskWalk {
  type: BriskType
  /** In milliseconds. */
  duration: number
  /** From the lowest to the highest. */
  milestones: readonly BriskMilestone[]
}

const milestones = (prefix: string, ...steps: number[]) =>
  steps.map((count, index) => ({ steps: count, code: `${prefix}milestone${index + 1}` }))

export const BRISK_10MIN: BriskWalk = {
  type: '10min',
  duration: 600_000,
  milestones: milestones('walk_brisk_10min_', 1000, 1100, 1200),
}
export const BRISK_20MIN: BriskWalk = {
  type: '20min',
  duration: 1_200_000,
  milestones: milestones('walk_brisk_', 2000, 2200, 2400),
}
export const BRISKS = [BRISK_20MIN, BRISK_10MIN]
