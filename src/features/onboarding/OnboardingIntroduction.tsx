import { useIsBuilt } from '@/shared/common-mobile/navigation/notBuilt'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { IntroductionPage } from './IntroductionPage'
import { useT } from './typed'

const TEXTS = 'onboardingFeature:onboardingIntroductionScreen'

export function OnboardingIntroduction({ onSubmit }: { onSubmit(): void }) {
  const t = useT()
  const isBuilt = useIsBuilt<{ HealthTab: undefined }>()
  usePreventNavigatingBack()
  const stages = isBuilt('HealthTab')
    ? (['insuranceSetup', 'healthPartner'] as const)
    : (['insuranceSetup'] as const)
  return (
    <IntroductionPage
      title={t(`${TEXTS}.title`)}
      stages={stages.map((stage) => ({
        title: t(`${TEXTS}.${stage}.title`),
        duration: t(`${TEXTS}.${stage}.duration`),
        description: t(`${TEXTS}.${stage}.description`),
      }))}
      cta={t(`${TEXTS}.cta`)}
      onStart={onSubmit}
    />
  )
}
