import { getProgressPathPositionForIndex } from '@/shared/common-mobile/progress-path/positions'
import { curvyPathProperties as curve } from '@/shared/common-mobile/progress-path/shapes'

/** The place of the coach's portrait: of those half way, the one nearest to the middle of the drawing. */
export function getCoachIndex(placeCount: number) {
  const half = Math.round(placeCount / 2)
  const distance = (index: number) =>
    Math.abs(getProgressPathPositionForIndex(placeCount, index, curve).x - curve.width / 2)
  return [half - 1, half, half + 1]
    .filter((index) => index >= 0 && index < placeCount)
    .reduce((best, index) => (distance(index) < distance(best) ? index : best), Math.max(half - 1, 0))
}
