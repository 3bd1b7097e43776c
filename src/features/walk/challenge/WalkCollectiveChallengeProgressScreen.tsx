import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { Screen } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { BerryScreenParams } from '../rewards/feature'
import { WalkingChallengeBerriesCounter } from '../rewards/WalkingChallengeBerriesCounter'
import { useT, type WalkScreen } from '../typed'
import { ChallengePath } from './ChallengePath'
import { isOpenReward, type RewardStep } from './steps'
import {
  useCollectiveChallengeProgress,
  type CollectiveChallengeProgress,
} from './useCollectiveChallengeProgress'
import { useCollectReward } from './useCollectReward'
import { useScrollToFirstInterestingElement } from './useScrollToFirstInterestingElement'
import { WalkCollectiveChallengeProgressInfo } from './WalkCollectiveChallengeProgressInfo'

const COLLECTIVE_CHALLENGE_ACHIEVEMENT_CODE = 'walk_collective_challenge_reward'

const celebrate = (points: number, next: BerryScreenParams['next']): BerryScreenParams => ({
  rewards: [{ code: COLLECTIVE_CHALLENGE_ACHIEVEMENT_CODE, count: 1, points }],
  hideDescriptions: true,
  next,
})

type Props = WalkScreen<'WalkCollectiveChallengeProgressScreen'>

export default function WalkCollectiveChallengeProgressScreen({ navigation }: Props) {
  const { progress, queries } = useCollectiveChallengeProgress()
  if (!progress) return <PendingPage queries={queries} mayBeGone />
  return <Path progress={progress} navigation={navigation} />
}

interface PathProps extends Pick<Props, 'navigation'> {
  progress: CollectiveChallengeProgress
}

function Path({ progress, navigation }: PathProps) {
  const t = useT()
  const { height } = useWindowDimensions()
  const scrollView = useScrollToFirstInterestingElement(progress.steps)
  const collectReward = useCollectReward()
  const { guard } = useSendGuard()
  const [collectingId, setCollectingId] = useState<string>()

  const tell = (failure: unknown) =>
    tellFailure(failure, t('walkingChallenge:collectiveChallenge.gift.notCollected'))

  const collect = ({ data: { id, points } }: RewardStep) =>
    guard(async () => {
      setCollectingId(id)
      try {
        await collectReward(id)
      } catch (failure) {
        return tell(failure)
      } finally {
        setCollectingId(undefined)
      }
      // The member may have gone elsewhere meanwhile: the berries are theirs all the same.
      if (navigation.isFocused())
        navigation.replace(
          'WalkingChallengeBerryScreen',
          celebrate(points, { name: 'WalkCollectiveChallengeProgressScreen' }),
        )
    })

  function showRecap() {
    // It would celebrate the other gifts without taking them.
    if (collectingId) return
    const gifts = progress.steps.filter(isOpenReward)
    if (!gifts.length) return navigation.navigate('WalkCollectiveChallengeRecapDistanceScreen')
    const points = gifts.reduce((sum, { data }) => sum + data.points, 0)
    navigation.navigate(
      'WalkingChallengeBerryScreen',
      celebrate(points, { name: 'WalkCollectiveChallengeRecapDistanceScreen' }),
    )
    void guard(() => Promise.all(gifts.map(({ data }) => collectReward(data.id))).catch(tell))
  }

  return (
    <Screen.Container>
      <Screen.Gradient variant="purple-to-pink-header" />
      <Screen.Nav
        title={progress.title}
        leftItem={<Screen.BackButton />}
        rightItem={<WalkingChallengeBerriesCounter open={navigation.navigate} />}
      />
      <Screen.ScrollView scrollRef={scrollView} contentContainerStyle={{ paddingBottom: height / 3 }}>
        <Screen.Title title={progress.title} />
        <ChallengePath progress={progress} collectingId={collectingId} onCollect={collect} />
      </Screen.ScrollView>
      <WalkCollectiveChallengeProgressInfo
        progress={progress}
        onInvite={() => navigation.navigate('WalkingChallengeGuidedInviteScreen')}
        onRecap={showRecap}
      />
    </Screen.Container>
  )
}
