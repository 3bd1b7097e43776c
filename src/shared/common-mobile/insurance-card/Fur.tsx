import { useId } from 'react'
import { colors } from '@/design-system'
import { Defs, LinearGradient, Path, Rect, Stop, Svg } from '@/platform/Svg'
import type { CardBackground } from './backgrounds'

const [WIDTH, HEIGHT, COLUMNS, ROWS] = [100, 63, 21, 13]

/** Short hairs on a shaken grid, which lean with a slow wave. */
const hairs = (side: 1 | -1) =>
  Array.from({ length: COLUMNS * ROWS }, (_, index) => {
    const x = (index % COLUMNS) * 5 + 2 * Math.sin(index * 12.9)
    const y = Math.floor(index / COLUMNS) * 5 + 2 * Math.sin(index * 78.2)
    const lean = side * (2 + 2 * Math.sin(x / 17 + y / 11))
    return `M${x.toFixed(1)} ${y.toFixed(1)}q0 3 ${lean.toFixed(1)} 5`
  }).join('')

export function Fur({ from, to, isMirrored }: CardBackground) {
  const id = `fur${useId().replace(/\W/g, '')}`
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${WIDTH} ${HEIGHT}`} preserveAspectRatio="none">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2={isMirrored ? '0.3' : '1'} y2="1">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      </Defs>
      <Rect width={WIDTH} height={HEIGHT} fill={`url(#${id})`} />
      <Path
        d={hairs(isMirrored ? -1 : 1)}
        fill="none"
        stroke={colors.white}
        strokeOpacity={0.18}
        strokeWidth={0.7}
        strokeLinecap="round"
      />
    </Svg>
  )
}
