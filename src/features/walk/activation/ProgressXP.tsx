import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useDeclareAchievementMutation } from '@/api-sdk/fr/gamification'
import { BaseText, Button, Screen, VStack } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { AnimatedNumber } from '../AnimatedNumber'
import type { BriskDates } from '../brisk/briskWalks'
import { getMotivationalText } from '../brisk/motivationalText'
import { useBriskSteps } from '../brisk/useBriskSteps'
import { useAreStepsHidden } from '../today/useAreStepsHidden'
import { useT } from '../typed'
import { CHALLENGE_CODE, CHALLENGE_STEPS_GOAL } from './firstChallenge'
import { RiveWalkActivationChallengeProgress } from './RiveWalkActivationChallengeProgress'

interface Props {
  dates: BriskDates
  onCancel(): void
  onComplete(): void
}

/** The first steps, as they are walked. With the last one the challenge is declared, which earns its berries. */
export function ProgressXP({ dates, onCancel, onComplete }: Props) {
  const t = useT()
  const steps = useBriskSteps(dates)
  const areStepsHidden = useAreStepsHidden()
  const [encouragement] = useState(() => getMotivationalText(t))
  const { mutateAsync: declare } = useDeclareAchievementMutation()
  const { guard, isSending, failure } = useSendGuard()

  // Declaring it again after a lost answer changes nothing.
  const finish = () =>
    guard(async () => {
      await declare({ code: CHALLENGE_CODE })
      onComplete()
    })
  const finishNow = useLatest(finish)
  const isInFront = useIsFocused()
  const isWalked = steps >= CHALLENGE_STEPS_GOAL
  useEffect(() => {
    if (isWalked && isInFront) void finishNow.current()
  }, [isWalked, isInFront, finishNow])

  const title = t('walkingChallenge:activation.challengeProgressScreen.doXStepsToComplete', {
    steps: CHALLENGE_STEPS_GOAL,
  })
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={title} />
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <VStack sx={{ alignItems: 'center' }}>
            <AnimatedNumber value={steps} size={56} weight="medium" />
            <BaseText color="grey700">{t('walkingChallenge:common.steps')}</BaseText>
          </VStack>
          <RiveWalkActivationChallengeProgress goal={CHALLENGE_STEPS_GOAL} steps={steps} />
          <BaseText align="center" color="grey700">
            {areStepsHidden && !steps
              ? t('walkingChallenge:brisk.startScreen.noAccess.description')
              : encouragement}
          </BaseText>
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        {isWalked ? (
          <VStack gap="$px12">
            <SendFailure failure={failure}>
              {t('walkingChallenge:activation.challengeProgressScreen.notDeclared')}
            </SendFailure>
            <Button size="lg" progress={isSending} onPress={finish}>
              {t('walkingChallenge:common.continue')}
            </Button>
          </VStack>
        ) : (
          <Button size="lg" variant="danger-secondary" onPress={onCancel}>
            {t('walkingChallenge:activation.challengeProgressScreen.cancel')}
          </Button>
        )}
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
