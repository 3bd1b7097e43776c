import { BaseText, VStack } from '@/design-system'
import { AnimatedNumber } from '../AnimatedNumber'
import { RiveStepCounter } from '../rewards/gauge/RiveStepCounter'
import { useTodaySteps } from '../steps/liveSteps'
import { useT } from '../typed'
import { useIsMissing } from './useIsMissing'

interface Props {
  /** The character holds them until it is tapped. */
  berriesAvailable: boolean
  onCollectBerries(): void
}

/** The steps of today, and how far the character has come with them. */
export function ProgressVisual({ berriesAvailable, onCollectBerries }: Props) {
  const t = useT()
  const steps = useTodaySteps()
  const isMissing = useIsMissing(steps)
  return (
    <VStack sx={{ alignItems: 'center' }}>
      <RiveStepCounter
        steps={steps ?? 0}
        berriesAvailable={berriesAvailable}
        withTooltip
        onPress={berriesAvailable ? onCollectBerries : undefined}
      />
      {isMissing ? (
        <BaseText color="grey700">{t('walkingChallenge:stepsScreen.unreadable')}</BaseText>
      ) : (
        <>
          <AnimatedNumber value={steps ?? 0} size="size32" weight="medium" />
          <BaseText color="grey700">{t('walkingChallenge:stepsScreen.stepsToday')}</BaseText>
        </>
      )}
    </VStack>
  )
}
