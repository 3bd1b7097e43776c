import { BaseText, Card, HStack, VStack } from '@/design-system'
import { useStoredString } from '@/foundation/stored'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { SectionTitle } from '@/shared/common-mobile/screens/SectionTitle'
import { useWalkingChallengeContext } from '../context'
import { useT } from '../typed'
import { MilestonesProgressBar } from './MilestonesProgressBar'
import { WALK_HAS_SEEN_COLLECTIVE_CHALLENGE_INTRO_KEY } from './seenIntro'
import {
  useCollectiveChallengeProgress,
  type CollectiveChallengeProgress,
} from './useCollectiveChallengeProgress'

interface Props {
  /** A screen hands on its `navigation.navigate`. */
  open(route: 'WalkCollectiveChallengeIntroScreen' | 'WalkCollectiveChallengeProgressScreen'): void
}

/** The company's challenge on the walker's daily page. */
export function CollectiveChallengeIntroSection({ open }: Props) {
  const { isCollectiveChallengeEnabled } = useWalkingChallengeContext()
  return isCollectiveChallengeEnabled ? <Section open={open} /> : null
}

function Section({ open }: Props) {
  const t = useT()
  const { progress, queries } = useCollectiveChallengeProgress()
  const hasNone = !progress && queries.every(({ data }) => data !== undefined)
  if (hasNone) return null
  return (
    <VStack gap="$px12">
      <SectionTitle>{t('walkingChallenge:collectiveChallenge.sectionTitle')}</SectionTitle>
      {progress ? <ChallengeCard progress={progress} open={open} /> : <PendingSection queries={queries} />}
    </VStack>
  )
}

function ChallengeCard({ progress, open }: Props & { progress: CollectiveChallengeProgress }) {
  const t = useT()
  const { title, milestones, targetStepsCount, totalStepsCount, state } = progress
  const [hasSeenIntro] = useStoredString(WALK_HAS_SEEN_COLLECTIVE_CHALLENGE_INTRO_KEY(state.challengeCode))
  const days = state.remainingDays ?? 0
  const time = !state.isOngoing
    ? t('walkingChallenge:collectiveChallenge.over')
    : days
      ? t('walkingChallenge:collectiveChallenge.daysLeft', { count: days })
      : t('walkingChallenge:collectiveChallenge.lastDay')
  return (
    <Card
      onPress={() =>
        open(hasSeenIntro ? 'WalkCollectiveChallengeProgressScreen' : 'WalkCollectiveChallengeIntroScreen')
      }
    >
      <VStack gap="$px12">
        <BaseText weight="medium">{title}</BaseText>
        <HStack gap="$px12" sx={{ alignItems: 'center', justifyContent: 'space-between', flexWrap: 'wrap' }}>
          <MilestonesProgressBar
            milestonesCount={milestones.length}
            targetValue={targetStepsCount}
            progressValue={totalStepsCount}
          />
          <BaseText size="$text200" color="$grey700">
            {time}
          </BaseText>
        </HStack>
      </VStack>
    </Card>
  )
}
