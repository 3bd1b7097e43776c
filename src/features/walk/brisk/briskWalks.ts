import { datetimeFromString } from '@/foundation/dates'

/** Seconds between the press on "Start" and the first step that counts. */
export const BRISK_WALK_DELAY_COUNTDOWN = 5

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

export interface BriskDates {
  from: Date
  to: Date
}

export interface StartedBriskInfo {
  brisk: BriskWalk
  /** Only once a walk has begun. */
  briskDates?: BriskDates
}

export type StartedWalk = Required<StartedBriskInfo>

export function getBriskWalkDates(brisk: BriskWalk, startedAt: string): BriskDates {
  const from = datetimeFromString(startedAt)
  return { from, to: new Date(from.getTime() + brisk.duration) }
}

/** What was stored may be broken: an unknown type is the long walk, and a date that can't be read is no walk. */
export function parseBriskInfo(startedAt?: string, type?: string): StartedBriskInfo {
  const brisk = BRISKS.find((one) => one.type === type) ?? BRISK_20MIN
  const briskDates = startedAt === undefined ? undefined : getBriskWalkDates(brisk, startedAt)
  return briskDates && !Number.isNaN(briskDates.from.getTime()) ? { brisk, briskDates } : { brisk }
}
