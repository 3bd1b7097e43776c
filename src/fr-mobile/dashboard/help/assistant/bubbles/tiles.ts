import { Dimensions } from 'react-native'
import { baseNumber } from '@/design-system'

/** A tablet's or a desk's window would make posters of them. */
const windowWidth = Math.min(Dimensions.get('window').width, 480)
const areaWidth = windowWidth - 23 * baseNumber

const sized = (width: number) => ({ width, height: 1.125 * width })
const small = sized(areaWidth / 3 - (2 * baseNumber) / 3)
const big = sized(areaWidth / 2 - baseNumber / 2)

/**
 * The corners of each tile, clockwise from the top left: "R" is round, "r" nearly square. So only the outer corners of the
 * whole group are round.
 */
const corners: Record<number, string[]> = {
  1: ['RRRR'],
  2: ['RrrR', 'rRRr'],
  3: ['RrrR', 'rrrr', 'rRRr'],
  4: ['Rrrr', 'rRrr', 'rrrR', 'rrRr'],
  5: ['RrrR', 'rrrr', 'rRrr', 'rrrR', 'rrRr'],
}

const radiusOf = (corner?: string) => (corner === 'r' ? baseNumber : 4 * baseNumber)

/** The size and the corners of one file among `count`. */
export function tileOf(index: number, count: number) {
  const [topLeft, topRight, bottomRight, bottomLeft] = corners[count]?.[index] ?? ''
  return {
    ...([1, 2, 4].includes(count) ? big : small),
    borderTopLeftRadius: radiusOf(topLeft),
    borderTopRightRadius: radiusOf(topRight),
    borderBottomRightRadius: radiusOf(bottomRight),
    borderBottomLeftRadius: radiusOf(bottomLeft),
  }
}
