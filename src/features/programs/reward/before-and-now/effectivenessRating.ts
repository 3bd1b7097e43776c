export type OffBoardingEffectivenessRating =
  'healed' | 'greatly-improved' | 'improved' | 'no-improvement' | 'worsened' | 'greatly-worsened'

/** Below which share of the former complaint each rating still holds. */
const limits: [share: number, rating: OffBoardingEffectivenessRating][] = [
  [0.1, 'healed'],
  [0.6, 'greatly-improved'],
  [0.9, 'improved'],
  [1.1, 'no-improvement'],
  [1.4, 'worsened'],
]

/** Both lie between 0, for no complaint at all, and 1. */
export const getEffectivenessRatingFromPosition = (
  initialPosition: number,
  newPosition: number,
): OffBoardingEffectivenessRating =>
  limits.find(([share]) => newPosition < share * initialPosition)?.[1] ?? 'greatly-worsened'

export const isWorse = (rating: OffBoardingEffectivenessRating | undefined) =>
  rating === 'worsened' || rating === 'greatly-worsened'
