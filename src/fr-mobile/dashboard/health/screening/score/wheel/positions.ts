import type { CategoryScore } from '../../survey/types'

/** Where the least score lies that the answers allow. */
const MIN_RADIUS = 85
/** Of the wheel's edge to a full score. */
const MARGIN = 10

interface Point {
  x: number
  y: number
}

/** A spoke for each category, clockwise from the top: the better the score, the further out. */
export function getPositionForCategoryScore(
  { score, min }: Pick<CategoryScore, 'score' | 'min'>,
  index: number,
  count: number,
  size: number,
): Point {
  const reach = size / 2 - MARGIN - MIN_RADIUS
  const radius = MIN_RADIUS + (min < 100 ? ((score - min) / (100 - min)) * reach : 0)
  const angle = (2 * Math.PI * index) / count
  return { x: size / 2 + radius * Math.sin(angle), y: size / 2 - radius * Math.cos(angle) }
}

export const toOutline = (points: readonly Point[]) =>
  `M${points.map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`).join(' L')} Z`
