import { Button, HeadingNext, Screen, VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { numberWithSpaces } from '../numbers'
import { useT, type WalkScreen } from '../typed'
import { MilestonesProgressBar } from './MilestonesProgressBar'
import { getKilometres } from './steps'
import { useCollectiveChallengeProgress } from './useCollectiveChallengeProgress'

type Props = WalkScreen<'WalkCollectiveChallengeRecapDistanceScreen'>

/** How far the company has walked. */
export default function WalkCollectiveChallengeRecapDistanceScreen({ navigation }: Props) {
  const t = useT()
  const { progress, queries } = useCollectiveChallengeProgress()
  if (!progress) return <PendingPage queries={queries} mayBeGone />
  const { milestones, targetStepsCount, totalStepsCount } = progress
  return (
    <Screen.Container>
      <Screen.Gradient variant="purple-to-pink-header" />
      <Screen.Nav leftItem={<Screen.BackButton />} progress={0.5} />
      <Screen.ScrollView>
        <Screen.Wrapper>
          <VStack gap="$px24" sx={{ alignItems: 'center', paddingVertical: '$px40' }}>
            <HeadingNext level="h1" size="md" align="center">
              {t('walkingChallenge:collectiveChallenge.recap.distance.title', {
                km: numberWithSpaces(getKilometres(totalStepsCount)),
              })}
            </HeadingNext>
            <MilestonesProgressBar
              milestonesCount={milestones.length}
              targetValue={targetStepsCount}
              progressValue={totalStepsCount}
            />
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow>
        <Button size="lg" onPress={() => navigation.navigate('WalkCollectiveChallengeRecapRewardScreen')}>
          {t('walkingChallenge:common.continue')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
