import { memo } from 'react'
import { colors, resolveColor, type Color } from '@/design-system'
import { Path, Svg } from '@/platform/Svg'
import { measurePath } from './positions'

interface Props {
  serializedPath: string
  width: number
  height: number
  itemCount: number
  focusedIndex: number
  activeColor?: Color
}

/** The dashes run half a step past the focused place, and one gap hides the rest of the line. */
function dashesUpTo(focusedIndex: number, itemCount: number, serializedPath: string) {
  const length = measurePath(serializedPath).getTotalLength()
  return `${(length * (focusedIndex + 0.5)) / (itemCount - 1)} ${length}`
}

/** Drawn again only when the way itself changes. */
export const Line = memo(function Line(props: Props) {
  const { serializedPath, width, height, itemCount, focusedIndex, activeColor } = props
  const isPartlyDone = activeColor && itemCount > 1 && focusedIndex >= 0
  return (
    <Svg aria-hidden width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
      <Path
        d={serializedPath}
        fill="none"
        stroke={colors.action100}
        strokeWidth={2}
        strokeDasharray="12 12"
      />
      {isPartlyDone && (
        <Path
          d={serializedPath}
          fill="none"
          stroke={resolveColor(activeColor)}
          strokeWidth={8}
          strokeLinecap="round"
          strokeDasharray={dashesUpTo(focusedIndex, itemCount, serializedPath)}
        />
      )}
    </Svg>
  )
})
