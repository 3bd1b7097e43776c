import { useJoining } from '../joining/context'
import { numberWithSpaces } from '../numbers'
import { useNewAchievements } from '../progress/newAchievements'
import { RiveStepCounter } from '../rewards/gauge/RiveStepCounter'
import { useTodaySteps } from '../steps/liveSteps'
import { useT, type WalkScreen } from '../typed'
import { ActivationPage } from './ActivationPage'
import { PendingStep } from './PendingStep'

/** Steps of somebody who hasn't walked today. */
const SAMPLE_STEPS = 100

/** The member picks the berries that joining has earned. */
export default function Reward1Screen({ navigation }: WalkScreen<'WalkActivationReward1Screen'>) {
  const t = useT()
  const { goOn } = useJoining()
  const steps = useTodaySteps()
  const { achievements, isLoading, isFetching } = useNewAchievements()

  if (!achievements.length)
    return <PendingStep step="WalkActivationReward1Screen" isMissing={!isLoading && !isFetching} />

  function pick() {
    const rewards = achievements.map(({ datoAchievement: { code }, count }) => ({ code, count }))
    // The next page already waits below the berries.
    goOn('WalkActivationReward1Screen')
    navigation.navigate('WalkingChallengeBerryScreen', { rewards, withCTA: true, marksAsViewed: true })
  }
  return (
    <ActivationPage
      picture={<RiveStepCounter steps={steps || SAMPLE_STEPS} berriesAvailable withTooltip onPress={pick} />}
      title={
        steps
          ? t('walkingChallenge:activation.screen5.titleWithSteps', { steps: numberWithSpaces(steps) })
          : t('walkingChallenge:activation.screen5.titleWithoutSteps')
      }
      subtitle={t('walkingChallenge:activation.screen5.subtitle')}
    />
  )
}
