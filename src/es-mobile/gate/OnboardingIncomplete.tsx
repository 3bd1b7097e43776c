import { useCapabilitiesQuery, useResendInviteEmailMutation } from '@/api-sdk/es/profile'
import { showToast } from '@/design-system'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { EsErrorScreen } from '../screens/EsErrorScreen'
import { useT } from '../typed'
import { LeftFromCover } from './LeftFromCover'

export function OnboardingIncomplete({ userId }: { userId: number }) {
  const t = useT()
  const { mutateAsync: resend } = useResendInviteEmailMutation()
  const { refetch } = useCapabilitiesQuery()

  async function sendAgain() {
    try {
      await resend(userId)
      showToast({ variant: 'positive', message: t('app:errorOnboardingIncompleteSent') })
    } catch (error) {
      // Whoever has finished elsewhere, such as on a computer, needs none: the gate leads on.
      const { data } = await refetch({ cancelRefetch: false })
      if (!data?.hasOnboarded) tellFailure(error, t('app:errorOnboardingIncompleteNotSent'))
    }
  }

  return (
    <EsErrorScreen
      leftItem={null}
      title={t('app:errorOnboardingIncompleteTitle')}
      message={t('app:errorOnboardingIncompleteText')}
      buttonLabel={t('app:errorOnboardingIncompleteCta')}
      logoutButtonLabel={t('app:backToLogin')}
      onPress={sendAgain}
    >
      {/* Whoever changes jobs is invited by the next employer while the last one's cover runs, or leaves something open. */}
      <LeftFromCover />
    </EsErrorScreen>
  )
}
