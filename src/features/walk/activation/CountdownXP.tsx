import { BaseText, Button, Screen, Tag, VStack } from '@/design-system'
import { useStartCountdown } from '../brisk/countdowns'
import { useT } from '../typed'
import { CHALLENGE_STEPS_GOAL } from './firstChallenge'

const SECONDS = 5

interface Props {
  onCancel(): void
  onCountdownComplete(): void
}

/** A few seconds to stand up. */
export function CountdownXP({ onCancel, onCountdownComplete }: Props) {
  const t = useT()
  const { countdown, stopCountdown } = useStartCountdown(SECONDS, onCountdownComplete)

  function cancel() {
    stopCountdown()
    onCancel()
  }
  return (
    <Screen.Container>
      <Screen.Gradient variant="indigo-to-pink-fullscreen" />
      <VStack gap="$px8" sx={{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: '$px16' }}>
        <Tag color="lightgrey">{t('walkingChallenge:activation.challengeProgressScreen.startingIn')}</Tag>
        <BaseText role="timer" size={56} weight="bold" color="$indigo500" maxFontSizeMultiplier={1.5}>
          {countdown}
        </BaseText>
        <BaseText role="heading" aria-level={1} size="size18" weight="medium" align="center">
          {t('walkingChallenge:activation.challengeProgressScreen.doXStepsToComplete', {
            steps: CHALLENGE_STEPS_GOAL,
          })}
        </BaseText>
        <BaseText size="size14" color="grey700" align="center">
          {t('walkingChallenge:activation.challengeProgressScreen.weird')}
        </BaseText>
      </VStack>
      <Screen.FixedActionArea noShadow backgroundColor="transparent">
        <Button size="lg" variant="danger-secondary" onPress={cancel}>
          {t('walkingChallenge:activation.challengeProgressScreen.cancel')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
