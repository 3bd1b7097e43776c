import { Box, HStack, Icon } from '@/design-system'
import { useT } from '../typed'
import { getMilestonesWalked } from './steps'

const DOT = 16
const GAP = 16

interface Props {
  /** The start line included. */
  milestonesCount: number
  targetValue: number
  progressValue: number
}

/** A row of milestones on a track that fills as the company walks. */
export function MilestonesProgressBar({ milestonesCount, targetValue, progressValue }: Props) {
  const t = useT()
  if (milestonesCount <= 1 || !targetValue) return null
  const walked = getMilestonesWalked(progressValue, targetValue, milestonesCount)
  const passed = Math.floor(walked)
  const length = (milestonesCount - 1) * (DOT + GAP)
  // Only the gaps are walked: a dot that is passed is full.
  const filled = DOT / 2 + passed * (DOT + GAP) + (walked - passed) * GAP
  return (
    <Box
      accessible
      role="img"
      aria-label={t('walkingChallenge:collectiveChallenge.milestonesReached', {
        count: passed,
        total: milestonesCount - 1,
      })}
      sx={{ width: length + DOT, height: DOT, justifyContent: 'center' }}
    >
      <Box
        sx={{
          height: 4,
          marginHorizontal: DOT / 2,
          borderRadius: 2,
          overflow: 'hidden',
          backgroundColor: '$grey200',
        }}
      >
        <Box sx={{ width: filled, height: 4, borderRadius: 2, backgroundColor: '$green500' }} />
      </Box>
      <HStack gap="$px16" sx={{ position: 'absolute', inset: 0 }}>
        {Array.from({ length: milestonesCount }, (_, index) => (
          <Milestone key={index} isTicked={index <= passed} />
        ))}
      </HStack>
    </Box>
  )
}

const Milestone = ({ isTicked }: { isTicked: boolean }) => (
  <Box
    sx={{
      width: DOT,
      height: DOT,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: DOT / 2,
      borderColor: isTicked ? '$green500' : '$grey200',
      backgroundColor: isTicked ? '$green500' : '$grey50',
    }}
  >
    {isTicked && <Icon visual="Check" size={12} color="white" />}
  </Box>
)
