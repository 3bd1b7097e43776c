import type { BriskWalk } from './briskWalks'

/** Where the goals stand on the way. They are close together in steps, and their numbers need room. */
export const GOAL_SHARES = [0.5, 0.75, 1] as const

/** How far along the bar the steps reach, from 0 to 1. More than the last goal asks for changes nothing. */
export function getBarShare({ milestones }: BriskWalk, steps: number) {
  const next = milestones.findIndex((milestone) => steps < milestone.steps)
  if (next === -1) return 1
  const [from, to] = [milestones[next - 1]?.steps ?? 0, milestones[next]?.steps ?? 1]
  const [start, end] = [GOAL_SHARES[next - 1] ?? 0, GOAL_SHARES[next] ?? 1]
  return start + ((steps - from) / (to - from)) * (end - start)
}
