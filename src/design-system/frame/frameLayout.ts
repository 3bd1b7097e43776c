import type { DimensionValue, ViewStyle } from 'react-native'
import { withAlpha } from '../tokens/colorMath'
import { colors } from '../tokens/colors'
import { baseNumber } from '../tokens/sizes'

export type Direction = 'row' | 'column'

const VERTICAL = { top: 'flex-start', middle: 'center', bottom: 'flex-end', stretch: undefined } as const
const HORIZONTAL = { left: 'flex-start', center: 'center', right: 'flex-end', stretch: undefined } as const
type Vertical = keyof typeof VERTICAL
type Horizontal = keyof typeof HORIZONTAL

export type Alignment = Exclude<`${Vertical}-${Horizontal}`, 'stretch-stretch'>
export type Distribution = 'packed' | 'space-between' | 'space-around' | 'space-evenly'

/** An alignment means the same corner in a row and in a column. */
export function alignmentStyle(
  direction: Direction,
  alignment: Alignment | undefined,
  distribution: Distribution,
) {
  // These two are the defaults of a column and of a row, and leave both axes to the platform.
  const isPlain = !alignment || alignment === 'top-stretch' || alignment === 'stretch-left'
  const [down, across] = (isPlain ? 'stretch-stretch' : alignment).split('-') as [Vertical, Horizontal]
  const [main, cross] =
    direction === 'row' ? [HORIZONTAL[across], VERTICAL[down]] : [VERTICAL[down], HORIZONTAL[across]]
  return { alignItems: cross, justifyContent: distribution === 'packed' ? main : distribution }
}

export type Extent = number | Extract<DimensionValue, string> | 'fill'

export function extentStyle(
  dimension: 'width' | 'height',
  extent: Extent | undefined,
  parentDirection: Direction,
) {
  if (extent !== 'fill') return { [dimension]: extent }
  const isAlongParent = (dimension === 'width') === (parentDirection === 'row')
  if (!isAlongParent) return { alignSelf: 'stretch' } as const
  // A width also gives way, or a long text would push its neighbours out of the row.
  return dimension === 'width' ? { flexGrow: 1, flexShrink: 1 } : { flexGrow: 1 }
}

/** In units of `baseNumber`. */
export type Padding =
  number | Partial<Record<'top' | 'bottom' | 'left' | 'right' | 'horizontal' | 'vertical', number>>

const pixels = (units?: number) => units && units * baseNumber

export function paddingStyle(padding: Padding | undefined) {
  if (typeof padding !== 'object') return { padding: pixels(padding) }
  return {
    paddingHorizontal: pixels(padding.horizontal),
    paddingVertical: pixels(padding.vertical),
    paddingTop: pixels(padding.top),
    paddingBottom: pixels(padding.bottom),
    paddingLeft: pixels(padding.left),
    paddingRight: pixels(padding.right),
  }
}

const SHADOWS = {
  xs: { opacity: 0.06, radius: 2, drop: 0 },
  sm: { opacity: 0.06, radius: 4, drop: 1 },
  md: { opacity: 0.06, radius: 6, drop: 2 },
  lg: { opacity: 0.12, radius: 8, drop: 4 },
  xl: { opacity: 0.15, radius: 12, drop: 8 },
}
export type FrameShadow = keyof typeof SHADOWS | 'none'

/** An inverted shadow is cast upwards, by what stands at the foot of the screen. */
export function frameShadow(shadow: FrameShadow, inverted = false): Pick<ViewStyle, 'boxShadow'> {
  if (shadow === 'none') return {}
  const { opacity, radius, drop } = SHADOWS[shadow]
  return { boxShadow: `0px ${inverted ? -drop : drop}px ${radius}px ${withAlpha(colors.grey900, opacity)}` }
}
