import { Box, colors, Emoji, shadows, Text } from '@/design-system'
import { Defs, Path, RadialGradient, Rect, Stop, Svg } from '@/platform/Svg'
import { SCORED_CATEGORIES } from '../../survey/scoredCategories'
import type { SurveyScore } from '../../survey/types'
import { getPositionForCategoryScore, toOutline } from './positions'

const MARKER = 44
const DISC = 110
/** Of the rings behind the scores, as shares of the wheel. */
const RINGS = [1, 0.8, 0.6]

interface Props {
  score: SurveyScore
  size: number
}

/** A point for each category, joined by a line, and the general score in the middle. */
export function ScoreWheelChart({ score: { general, byCategory }, size }: Props) {
  const spokes = [...byCategory].sort((a, b) => a.indexInSurvey - b.indexInSurvey)
  const points = spokes.map((one, index) => getPositionForCategoryScore(one, index, spokes.length, size))
  return (
    <Box sx={{ width: size, height: size }}>
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
        <Defs>
          <RadialGradient id="scoreWheel" cx="50%" cy="50%" r="50%">
            <Stop offset="0.3" stopColor={colors.pink300} />
            <Stop offset="1" stopColor={colors.blue300} />
          </RadialGradient>
        </Defs>
        {RINGS.map((share) => {
          const edge = share * size
          const start = (size - edge) / 2
          return (
            <Rect
              key={share}
              x={start}
              y={start}
              width={edge}
              height={edge}
              rx={edge / 2}
              fill="url(#scoreWheel)"
              fillOpacity={0.5}
            />
          )
        })}
        <Path
          d={toOutline(points)}
          fill="none"
          stroke={colors.white}
          strokeWidth={4}
          strokeLinejoin="round"
        />
      </Svg>
      {spokes.map(({ category }, index) => (
        <Box
          key={category}
          sx={{ ...middle, width: MARKER, height: MARKER, borderRadius: 16 }}
          style={{ left: points[index]!.x - MARKER / 2, top: points[index]!.y - MARKER / 2 }}
        >
          <Emoji visual={SCORED_CATEGORIES[category].emoji} size="size32" />
        </Box>
      ))}
      <Box
        sx={{ ...middle, width: DISC, height: DISC, borderRadius: DISC / 2 }}
        style={[shadows.lg, { left: (size - DISC) / 2, top: (size - DISC) / 2 }]}
      >
        <Text size="size32" weight="medium" color="grey700">
          {general.score}
        </Text>
      </Box>
    </Box>
  )
}

const middle = {
  position: 'absolute',
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'white',
} as const
