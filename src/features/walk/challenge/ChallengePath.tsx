import { useWindowDimensions } from 'react-native'
import { Box, Icon } from '@/design-system'
import { ProgressPath, type GetItemSize } from '@/shared/common-mobile/progress-path/ProgressPath'
import { ProgressPathItem } from '@/shared/common-mobile/progress-path/ProgressPathItem'
import { verticalSineWavePathProperties } from '@/shared/common-mobile/progress-path/shapes'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useT } from '../typed'
import { CollectiveChallengeMilestoneText, MILESTONE_TEXT_LEFT } from './CollectiveChallengeMilestoneText'
import { formatLargeSteps } from './formatLargeSteps'
import { getStepsToMilestone, isMilestone, type MilestoneStep, type RewardStep } from './steps'
import type { CollectiveChallengeProgress } from './useCollectiveChallengeProgress'

interface Props {
  progress: CollectiveChallengeProgress
  /** The gift that is being taken. */
  collectingId?: string
  onCollect(reward: RewardStep): void
}

const MARGIN = 24
/** From the edge of the screen to where the path's own drawing begins. */
const PATH_LEFT = 12 + verticalSineWavePathProperties.containerPaddingStyle.paddingHorizontal

/** All milestones from the start to the target, and the gifts between them. */
export function ChallengePath({ progress, collectingId, onCollect }: Props) {
  const t = useT()
  const window = useWindowDimensions()
  const { steps, milestones, targetStepsCount, totalStepsCount } = progress

  function getDistance({ reached, data }: MilestoneStep, index: number) {
    if (index === 0) return t('walkingChallenge:collectiveChallenge.progress.start')
    const stepsToMilestone = getStepsToMilestone(data.code, milestones, targetStepsCount)
    if (reached)
      return t('walkingChallenge:collectiveChallenge.progress.stepsWalked', {
        formattedSteps: formatLargeSteps(stepsToMilestone, t),
      })
    return t('walkingChallenge:collectiveChallenge.progress.stepsToWalk', {
      formattedSteps: formatLargeSteps(Math.max(stepsToMilestone - totalStepsCount, 0), t),
    })
  }

  function buildMilestone(step: MilestoneStep, index: number, getItemSize: GetItemSize) {
    const status = step.reached ? 'done' : 'locked'
    return {
      component: (
        <ProgressPathItem
          picture={({ size, blurRadius }) => (
            <DatoImage image={step.data.image} width={size} height={size} blurRadius={blurRadius} />
          )}
          status={status}
          statusVisual={step.reached && <CustomStatusDoneVisual />}
          itemSize={getItemSize(index, status)}
        />
      ),
      status,
      label: `${step.data.name}, ${getDistance(step, index)}`,
    } as const
  }

  function buildReward(reward: RewardStep, index: number, getItemSize: GetItemSize) {
    const { reached, collected, data } = reward
    const isOpen = reached && !collected
    const state = isOpen ? 'open' : reached ? 'collected' : 'locked'
    const status = isOpen ? (data.id === collectingId ? 'loading' : 'active') : reached ? 'done' : 'locked'
    return {
      component: (
        <ProgressPathItem
          emoji="🎁"
          status={status}
          statusVisual={status === 'done' && <CustomStatusDoneVisual />}
          itemSize={getItemSize(index, status)}
        />
      ),
      status,
      label: t(`walkingChallenge:collectiveChallenge.gift.${state}`, { count: data.points }),
      onPress: isOpen ? () => onCollect(reward) : undefined,
    } as const
  }

  return (
    <Box sx={{ alignSelf: 'flex-start', marginHorizontal: '$px12', marginVertical: '$px40' }}>
      <ProgressPath
        items={steps}
        itemCount={steps.length}
        pathProperties={verticalSineWavePathProperties}
        focusedItem={{ index: steps.findLastIndex(({ reached }) => reached), status: 'active' }}
        activePathColor="positive500"
        buildItem={(index, step, getItemSize) =>
          isMilestone(step) ? buildMilestone(step, index, getItemSize) : buildReward(step, index, getItemSize)
        }
        renderText={(step, itemSize, { x }, _, index) =>
          isMilestone(step) && (
            <CollectiveChallengeMilestoneText
              name={step.data.name}
              distance={getDistance(step, index)}
              itemSize={itemSize}
              width={window.width - MARGIN - PATH_LEFT - x - MILESTONE_TEXT_LEFT}
            />
          )
        }
      />
    </Box>
  )
}

const CustomStatusDoneVisual = () => (
  <Box
    sx={{
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 20,
      backgroundColor: '$green500',
    }}
  >
    <Icon visual="Check" size="size24" color="white" />
  </Box>
)
