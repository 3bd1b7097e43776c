const BEST = 10

/** The highest rating of each level. */
const levels = [
  [2, 'muchWorse'],
  [4, 'worse'],
  [6, 'sameAsBefore'],
  [8, 'better'],
  [BEST, 'muchBetter'],
] as const

/** The key of what a rating from 0 to 10 means. */
export function getEffectivenessLabel(rating: number) {
  const [, name] = levels.find(([highest]) => rating <= highest) ?? levels[levels.length - 1]!
  return `healthProgram:postExercise.effectiveness.label.${name}` as const
}

/** From "as before" on. */
export const isEffectiveRating = (rating: number) => rating >= BEST / 2
