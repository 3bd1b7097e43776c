/*
 * Draws the wheel from plain positioned views over an SVG background. A point's place depends on
 * its score and on a progress from 0 to 1; lines and markers both derive from that place, so they
 * stay joined at each sampled frame. At rest the styles are those of progress 1, and while moving,
 * the same functions are sampled into keyframes.
 */
import { Box, colors, Emoji, MotionView, shadows, Text, type MotionStyle } from '@/design-system'
import { sample, tenths } from '@/design-system/motion/keyframes'
import { Defs, RadialGradient, Rect, Stop, Svg } from '@/platform/Svg'
import { SCORED_CATEGORIES } from '../../survey/scoredCategories'
import type { SurveyScore } from '../../survey/types'
import { getPositionForCategoryScore, lineBetween } from './positions'

const MARKER = 44
/**
 * Its radius of 55 and half a marker, 22, make 77. The least score lies 85 from the middle, so 8
 * stay free between the two.
 */
const DISC = 110
const LINE = 4
/** Of the rings behind the scores, as shares of the wheel. */
const RINGS = [1, 0.8, 0.6]

/**
 * Slow at both ends: 0.25 becomes 0.125, 0.5 stays 0.5, and 0.75 becomes 0.875.
 */
const ease = (progress: number) => (progress < 0.5 ? 2 * progress ** 2 : 1 - 2 * (1 - progress) ** 2)

/** Where it ends, and the way there from the least scores. */
const moving = (at: (progress: number) => MotionStyle, isMoving: boolean): MotionStyle => ({
  ...at(1),
  ...(isMoving && {
    animationName: sample(12, (progress) => at(ease(progress))),
    animationDuration: 1500,
    animationTimingFunction: 'linear',
  }),
})

interface Props {
  score: SurveyScore
  size: number
  isMoving: boolean
}

/** A point for each category, joined by lines, and the general score in the middle. */
export function ScoreWheelChart({ score: { general, byCategory }, size, isMoving }: Props) {
  // Sorted by place in the survey, so that a spoke doesn't depend on how well the member scored.
  // The copy matters: `sort` works in place, and the cards show the same array in its own order.
  const spokes = [...byCategory].sort((a, b) => a.indexInSurvey - b.indexInSurvey)
  const pointAt = (index: number, progress: number) =>
    getPositionForCategoryScore(spokes[index]!, index, spokes.length, size, progress)

  const lineAt = (index: number) => (progress: number) => {
    // The last point leads back to the first and closes the shape: of 5 spokes, index 4 is joined
    // to 0.
    const next = (index + 1) % spokes.length
    const { middle, length, degrees } = lineBetween(pointAt(index, progress), pointAt(next, progress))
    // The bar is placed unturned around the middle, then rotated about its own centre. From (10,
    // 0) to (0, 10), the middle is (5, 5) and the length about 14.1, so it starts near -2.1 and
    // turns by 135 degrees.
    return {
      left: tenths(middle.x - length / 2),
      top: tenths(middle.y - LINE / 2),
      width: tenths(length),
      transform: [{ rotate: `${tenths(degrees)}deg` }],
    }
  }
  const markerAt = (index: number) => (progress: number) => {
    const { x, y } = pointAt(index, progress)
    return { left: tenths(x - MARKER / 2), top: tenths(y - MARKER / 2) }
  }

  return (
    <Box sx={{ width: size, height: size }}>
      <Rings size={size} />
      {spokes.map(({ category }, index) => (
        <MotionView key={category} style={[line, moving(lineAt(index), isMoving)]} />
      ))}
      {spokes.map(({ category }, index) => (
        <MotionView key={category} style={[marker, moving(markerAt(index), isMoving)]}>
          <Emoji visual={SCORED_CATEGORIES[category].picture} size="size32" />
        </MotionView>
      ))}
      <Box style={[disc, shadows.lg, { left: (size - DISC) / 2, top: (size - DISC) / 2 }]}>
        <Text size="size32" weight="medium" color="grey700">
          {general.score}
        </Text>
      </Box>
    </Box>
  )
}

/**
 * The view box is 1 wide, so a share serves as a length: 0.8 starts at 0.1 and has a corner radius
 * of 0.4, which makes the square a circle.
 */
const Rings = ({ size }: Pick<Props, 'size'>) => (
  <Svg width={size} height={size} viewBox="0 0 1 1">
    <Defs>
      <RadialGradient id="scoreWheel" cx="50%" cy="50%" r="50%">
        <Stop offset="0.3" stopColor={colors.pink300} />
        <Stop offset="1" stopColor={colors.blue300} />
      </RadialGradient>
    </Defs>
    {RINGS.map((share) => (
      <Rect
        key={share}
        x={(1 - share) / 2}
        y={(1 - share) / 2}
        width={share}
        height={share}
        rx={share / 2}
        fill="url(#scoreWheel)"
        fillOpacity={0.5}
      />
    ))}
  </Svg>
)

const line = { position: 'absolute', height: LINE, backgroundColor: colors.white } as const
const white = {
  position: 'absolute',
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: colors.white,
} as const
const marker = { ...white, ...shadows.sm, width: MARKER, height: MARKER, borderRadius: 16 } as const
const disc = { ...white, width: DISC, height: DISC, borderRadius: DISC / 2 } as const
