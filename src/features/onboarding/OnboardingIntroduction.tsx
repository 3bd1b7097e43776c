import { Button, HeadingNext, Text } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { BaseLandingAndOnboardingScreen } from './BaseLandingAndOnboardingScreen'
import { NumberedItem } from './NumberedItem'
import { useT } from './typed'

const STAGES = ['insuranceSetup', 'healthPartner'] as const

export function OnboardingIntroduction({ onSubmit }: { onSubmit(): void }) {
  const t = useT()
  usePreventNavigatingBack()

  const content = (
    <>
      <HeadingNext level="h1" size="md" align="center" sx={{ marginBottom: '$px16' }}>
        {t('onboardingFeature:onboardingIntroductionScreen.title')}
      </HeadingNext>
      {STAGES.map((stage, index) => (
        <NumberedItem
          key={stage}
          number={index + 1}
          isMuted={index > 0}
          title={
            <>
              {t(`onboardingFeature:onboardingIntroductionScreen.${stage}.title`)}{' '}
              <Text weight="regular" color="grey700">
                {t(`onboardingFeature:onboardingIntroductionScreen.${stage}.duration`)}
              </Text>
            </>
          }
          subtitle={t(`onboardingFeature:onboardingIntroductionScreen.${stage}.description`)}
        />
      ))}
    </>
  )
  const start = (
    <Button sx={{ alignSelf: 'stretch' }} onPress={() => onSubmit()}>
      {t('onboardingFeature:onboardingIntroductionScreen.cta')}
    </Button>
  )
  return <BaseLandingAndOnboardingScreen tumbit="blink" hasFloatingItems content={content} ctas={start} />
}
