import { numberWithSpaces } from '../numbers'
import { RiveStepCounter } from '../rewards/gauge/RiveStepCounter'
import { useTodaySteps } from '../steps/liveSteps'
import { useT, type WalkScreen } from '../typed'
import { ActivationPage } from './ActivationPage'
import { PendingStep } from './PendingStep'
import { useBerriesToPick } from './useBerriesToPick'

/** Steps of somebody who hasn't walked today. */
const SAMPLE_STEPS = 100

/** The member picks the berries that joining has earned. */
export default function Reward1Screen({ navigation }: WalkScreen<'WalkActivationReward1Screen'>) {
  const t = useT()
  const steps = useTodaySteps()
  const { hasBerries, isWaiting, pick } = useBerriesToPick(
    'WalkActivationReward1Screen',
    navigation.navigate,
    { withCTA: true },
  )
  if (!hasBerries) return <PendingStep step="WalkActivationReward1Screen" isMissing={!isWaiting} />

  return (
    <ActivationPage
      picture={<RiveStepCounter steps={steps || SAMPLE_STEPS} berriesAvailable withTooltip onPress={pick} />}
      title={
        // One step isn't "your steps".
        steps && steps > 1
          ? t('walkingChallenge:activation.screen5.titleWithSteps', { steps: numberWithSpaces(steps) })
          : t('walkingChallenge:activation.screen5.titleWithoutSteps')
      }
      subtitle={t('walkingChallenge:activation.screen5.subtitle')}
    />
  )
}
