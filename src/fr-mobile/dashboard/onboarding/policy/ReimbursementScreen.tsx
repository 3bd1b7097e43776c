import { useState } from 'react'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useNotificationPermission } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { useFrNavigation, useT } from '../../../typed'
import { useResumeState } from '../useResumeOnboardingStateQuery'
import { FinishingError } from './FinishingError'
import { OnboardingPayment } from './OnboardingPayment'
import { afterPolicy } from './steps'
import { useFinishOnboarding } from './useFinishOnboarding'
import { useShowNextStep } from './useShowNextStep'

/** The last question. Its answer is followed by the policy. */
export default function EmployeeOnboardingReimbursement() {
  const t = useT()
  const navigation = useFrNavigation()
  const resumeState = useResumeState()
  const { canRequestNotificationPermission } = useNotificationPermission()
  const finishOnboarding = useFinishOnboarding()
  const showNextStep = useShowNextStep()
  const [hasFailed, setHasFailed] = useState(false)

  async function finish() {
    try {
      await finishOnboarding()
    } catch (failure) {
      setHasFailed(true)
      // Whoever has gone back to their account meanwhile would think that they have joined.
      if (!navigation.isFocused()) tellFailure(failure, t('onboarding:onboardingFinishedScreen.error.title'))
      return
    }
    showNextStep(afterPolicy(resumeState, canRequestNotificationPermission))
  }

  // The account is saved by then, so trying again asks for nothing.
  return hasFailed ? <FinishingError onRetry={finish} /> : <OnboardingPayment onSubmit={finish} />
}
