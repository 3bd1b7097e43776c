import type { BriskDates } from '../brisk/briskWalks'
import { DAY_MS } from '../calendar'

/** The steps of the first challenge. */
export const CHALLENGE_STEPS_GOAL = 30
/** Of the achievement that it earns. */
export const CHALLENGE_CODE = 'walk_activation_challenge'

/** Counts from now on, so call it once for each challenge. */
export function getChallengeDates(): BriskDates {
  const from = new Date()
  return { from, to: new Date(from.getTime() + DAY_MS) }
}
