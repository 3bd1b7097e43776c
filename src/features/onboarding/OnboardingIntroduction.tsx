import type { ReactNode } from 'react'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { IntroductionPage } from './IntroductionPage'
import { useT } from './typed'

const TEXTS = 'onboardingFeature:onboardingIntroductionScreen'
const STAGES = ['insuranceSetup', 'healthPartner'] as const

interface Props {
  onSubmit(): void
  /** The way out, since there is none back. */
  children: ReactNode
}

export function OnboardingIntroduction({ onSubmit, children }: Props) {
  const t = useT()
  usePreventNavigatingBack()
  return (
    <IntroductionPage
      title={t(`${TEXTS}.title`)}
      stages={STAGES.map((stage) => ({
        title: t(`${TEXTS}.${stage}.title`),
        duration: t(`${TEXTS}.${stage}.duration`),
        description: t(`${TEXTS}.${stage}.description`),
      }))}
      cta={t(`${TEXTS}.cta`)}
      onStart={onSubmit}
    >
      {children}
    </IntroductionPage>
  )
}
