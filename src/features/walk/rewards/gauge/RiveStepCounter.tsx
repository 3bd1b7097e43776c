import { useWindowDimensions } from 'react-native'
import { BaseText, Box, PressArea } from '@/design-system'
import { useT } from '../../typed'
import { dropOf, HALF_TURN, turnOf, WIDTH } from './hill'
import { StepsHill } from './StepsHill'

const MOST_WIDTH = 400
const SIDES = 32

interface Props {
  steps: number
  /** The character holds them until it is tapped. */
  berriesAvailable?: boolean
  /** A bubble says what a tap does. */
  withTooltip?: boolean
  onPress?(): void
}

/** How far the day's steps have come. */
export function RiveStepCounter({ steps, berriesAvailable, withTooltip, onPress }: Props) {
  const t = useT()
  const width = Math.min(useWindowDimensions().width - SIDES, MOST_WIDTH)
  const turn = turnOf(steps)
  const hill = <StepsHill steps={steps} berriesAvailable={berriesAvailable} width={width} />
  if (!onPress) return hill
  return (
    <PressArea
      aria-label={t('walkingChallenge:gauge.tooltip')}
      haptic="light"
      onPress={onPress}
      sx={{ alignItems: 'center', gap: '$px8', borderRadius: '$px16' }}
    >
      {withTooltip && (
        <Tooltip share={turn / HALF_TURN} drop={(dropOf(turn) * width) / WIDTH}>
          {t('walkingChallenge:gauge.tooltip')}
        </Tooltip>
      )}
      {hill}
    </PressArea>
  )
}

interface TooltipProps {
  /** The character's place on the hill, from -1 to 1. */
  share: number
  /** How far it stands below the top. */
  drop: number
  children: string
}

/** A bubble above the character. */
const Tooltip = ({ share, drop, children }: TooltipProps) => (
  <Box
    aria-hidden
    sx={{
      maxWidth: '72%',
      transform: [{ translateX: 44 * share }, { translateY: drop }],
      paddingHorizontal: '$px12',
      paddingVertical: '$px8',
      borderRadius: '$px12',
      backgroundColor: '$grey900',
    }}
  >
    <BaseText size="$text200" color="white" align="center">
      {children}
    </BaseText>
    <Box
      sx={{
        position: 'absolute',
        bottom: -5,
        left: `${50 + 38 * share}%`,
        width: 12,
        height: 12,
        marginLeft: -6,
        rotate: '45deg',
        backgroundColor: '$grey900',
      }}
    />
  </Box>
)
