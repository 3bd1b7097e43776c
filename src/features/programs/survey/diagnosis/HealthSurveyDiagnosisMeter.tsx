/*
 * Draws the diagnosis picture with its two curves and places a cursor at a share of the lower
 * curve's length. The animated value reaches the drawing through a listener that copies it into
 * state, so each step renders anew. Segments and cursor need the path library; until it has
 * loaded, only the picture and the upper curve are there.
 */
import { useEffect, useState } from 'react'
import type { Animated } from 'react-native'
import type { SurveyDiagnosis } from '@/api-sdk/content/programJourney'
import { Box, colors } from '@/design-system'
import { useLoaded } from '@/foundation/useLoaded'
import { Path, Rect, Svg } from '@/platform/Svg'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { segmentsOf, strokePropsForPosition } from './meter'

interface Props {
  diagnosis: SurveyDiagnosis
  /** From 0 to 100. */
  cursorPosition: Animated.Value
}

const CURSOR = 16
/**
 * The library is loaded only once a meter is drawn. Outside the component, this stays the same
 * function at every render.
 */
const loadPaths = () => import('svg-path-properties')

/** A picture of the levels between two curves, and a cursor that runs along the lower one. */
export function HealthSurveyDiagnosisMeter({ diagnosis, cursorPosition }: Props) {
  const {
    gradientTextImage: image,
    gradientTextUpperCurvePath,
    gradientTextLowerCurvePath: curve,
  } = diagnosis
  const paths = useLoaded(loadPaths)
  const [cursor, setCursor] = useState(0)
  // A change of an animated value doesn't render by itself. The listener has to go with the
  // component, or it would keep setting state after that.
  useEffect(() => {
    const id = cursorPosition.addListener(({ value }) => setCursor(value))
    return () => cursorPosition.removeListener(id)
  }, [cursorPosition])

  const { width, height } = image
  const line = paths && new paths.svgPathProperties(curve)
  const length = line?.getTotalLength() ?? 0
  // A spring can run past its target, so positions are held between 0 and 100. On a curve 300
  // long, 50 lies at 150, and 104 at the end, 300.
  const positionToPathOffset = (position: number) => (Math.min(Math.max(position, 0), 100) / 100) * length
  const middle = line?.getPointAtLength(positionToPathOffset(cursor))
  // Shared by all curves and spread before their own props where those should win: the upper curve
  // is 1 wide instead of 4.
  const stroke = { fill: 'none', stroke: colors.action100, strokeWidth: 4, strokeLinecap: 'round' } as const

  return (
    <Box aria-hidden sx={{ width, height, alignSelf: 'center' }}>
      <DatoImage image={image} width={width} height={height} showBlurHash={false} />
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} style={{ position: 'absolute' }}>
        <Path {...stroke} d={gradientTextUpperCurvePath} strokeWidth={1} />
        {line &&
          segmentsOf(diagnosis.levels).map(({ from, to }) => (
            <Path
              key={from}
              d={curve}
              {...stroke}
              {...strokePropsForPosition(from, to, { length, cursor, positionToPathOffset })}
            />
          ))}
        {middle && (
          <Rect
            x={middle.x - CURSOR / 2}
            y={middle.y - CURSOR / 2}
            width={CURSOR}
            height={CURSOR}
            rx={CURSOR / 2}
            fill={colors.white}
            stroke={colors.action500}
            strokeWidth="2"
          />
        )}
      </Svg>
    </Box>
  )
}
