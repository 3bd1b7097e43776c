import { Button } from '@/design-system'
import { useJoining } from '../joining/context'
import { RiveStepCounter } from '../rewards/gauge/RiveStepCounter'
import { useT } from '../typed'
import { ActivationPage } from './ActivationPage'
import { useSampleSteps } from './useSampleSteps'

/** How a day of walking leads to berries. */
export default function Reward2Screen() {
  const t = useT()
  const { goOn } = useJoining()
  const steps = useSampleSteps()
  const next = () => goOn('WalkActivationReward2Screen')
  return (
    <ActivationPage
      picture={<RiveStepCounter steps={steps} berriesAvailable={steps > 0} onPress={next} />}
      title={t('walkingChallenge:activation.screen6.title')}
      subtitle={t('walkingChallenge:activation.screen6.subtitle')}
      foot={
        <Button size="lg" onPress={next}>
          {t('walkingChallenge:common.continue')}
        </Button>
      }
    />
  )
}
