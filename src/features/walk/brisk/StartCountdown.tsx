import { BaseText, ButtonNext, Screen, VStack } from '@/design-system'
import { useT } from '../typed'
import { BRISK_WALK_DELAY_COUNTDOWN } from './briskWalks'
import { useStartCountdown } from './countdowns'

interface Props {
  onCancel(): void
  onEnded(): void
}

/** A few seconds to put the phone away. */
export function StartCountdown({ onCancel, onEnded }: Props) {
  const t = useT()
  const { countdown } = useStartCountdown(BRISK_WALK_DELAY_COUNTDOWN, onEnded)
  return (
    <Screen.Container backgroundColor="white">
      <VStack gap="$px16" sx={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
        <BaseText role="heading" aria-level={1} size="size24" weight="medium">
          {t('walkingChallenge:brisk.startScreen.startsIn')}
        </BaseText>
        <BaseText role="timer" size={120} weight="medium" color="action500" maxFontSizeMultiplier={1}>
          {countdown}
        </BaseText>
      </VStack>
      <Screen.FixedActionArea noShadow>
        <ButtonNext size="lg" variant="secondary" onPress={onCancel}>
          {t('walkingChallenge:brisk.startScreen.cancel')}
        </ButtonNext>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
