import type { CategoryScore } from '../../survey/types'

/** Where the least score lies that the answers allow. */
const MIN_RADIUS = 85
/** Between a full score and the wheel's edge. */
const MARGIN = 10

interface Point {
  x: number
  y: number
}

/**
 * A spoke for each category, clockwise from the top: the better the score, the further out. `progress` from 0 to 1
 * tells how far the point has come from the least score.
 */
export function getPositionForCategoryScore(
  { score, min }: Pick<CategoryScore, 'score' | 'min'>,
  index: number,
  count: number,
  size: number,
  progress = 1,
): Point {
  const reach = size / 2 - MARGIN - MIN_RADIUS
  const share = min < 100 ? (score - min) / (100 - min) : 0
  const radius = MIN_RADIUS + share * progress * reach
  const angle = (2 * Math.PI * index) / count
  return { x: size / 2 + radius * Math.sin(angle), y: size / 2 - radius * Math.cos(angle) }
}

/** The straight line between two points: a bar that is turned about its middle. */
export function lineBetween(from: Point, to: Point) {
  const [x, y] = [to.x - from.x, to.y - from.y]
  return {
    middle: { x: from.x + x / 2, y: from.y + y / 2 },
    length: Math.hypot(x, y),
    degrees: (Math.atan2(y, x) * 180) / Math.PI,
  }
}
