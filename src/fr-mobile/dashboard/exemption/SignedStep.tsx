import type { ComponentProps } from 'react'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../typed'
import { OnboardingScreenHelpButton } from '../onboarding/OnboardingScreenHelpButton'

type Props = Pick<ComponentProps<typeof StepPage>, 'title' | 'emoji' | 'footer' | 'children'>

/** A step after the signature. Nothing lies behind it. */
export function SignedStep(props: Props) {
  const t = useT()
  usePreventNavigatingBack()
  return (
    <StepPage
      navTitle={t('onboarding:exemptMyself')}
      leftItem={null}
      rightItem={<OnboardingScreenHelpButton contactCare />}
      {...props}
    />
  )
}
