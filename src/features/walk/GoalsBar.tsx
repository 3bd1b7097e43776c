import { BaseText, Box, colors, Emoji, MotionView } from '@/design-system'
import { Path, Svg } from '@/platform/Svg'
import { numberWithSpaces } from './numbers'

const FLAG = 'M5 22V3M5 4h13l-3 4.5 3 4.5H5z'
const FLAG_SIZE = 24
const WALKER_SIZE = 40
const LABEL_WIDTH = 64

interface Goal {
  steps: number
  /** Where it stands on the way, from 0 to 1. */
  share: number
}

interface Props {
  /** Names the goals for those who don't see them. */
  label: string
  goals: readonly Goal[]
  steps: number
  /** How far along the way the steps have led, from 0 to 1. */
  share: number
}

/** The walker on the way to one flag or several, each with the steps that it takes. */
export const GoalsBar = ({ label, goals, steps, share }: Props) => (
  <Box accessible role="img" aria-label={label} sx={{ paddingRight: LABEL_WIDTH / 2 }}>
    <Box sx={{ height: WALKER_SIZE }}>
      <MotionView
        style={{
          position: 'absolute',
          left: `${share * 100}%`,
          marginLeft: -WALKER_SIZE * share,
          transitionProperty: ['left', 'marginLeft'],
          transitionDuration: 300,
        }}
      >
        {/* The picture looks to the left, and the way leads to the right. */}
        <Emoji visual="🚶" size={WALKER_SIZE} style={{ transform: [{ scaleX: -1 }] }} />
      </MotionView>
    </Box>
    <Box sx={{ height: 12, borderRadius: '$px8', overflow: 'hidden', backgroundColor: 'grey100' }}>
      <MotionView
        style={{
          height: '100%',
          width: `${share * 100}%`,
          backgroundColor: colors.positive500,
          transitionProperty: 'width',
          transitionDuration: 300,
        }}
      />
    </Box>
    <Box sx={{ height: 56 }}>
      {goals.map((goal) => {
        const isReached = steps >= goal.steps
        const color = isReached ? colors.positive700 : colors.grey500
        return (
          <Box
            key={goal.steps}
            sx={{ position: 'absolute', alignItems: 'center', width: LABEL_WIDTH, paddingTop: '$px8' }}
            style={{ left: `${goal.share * 100}%`, marginLeft: -LABEL_WIDTH / 2 }}
          >
            <Svg width={FLAG_SIZE} height={FLAG_SIZE} viewBox="0 0 24 24">
              <Path
                d={FLAG}
                fill={isReached ? color : 'none'}
                stroke={color}
                strokeWidth={2}
                strokeLinejoin="round"
              />
            </Svg>
            <BaseText size="size14" color="grey700">
              {numberWithSpaces(goal.steps)}
            </BaseText>
          </Box>
        )
      })}
    </Box>
  </Box>
)
