import { useEffect } from 'react'
import { useRawApi } from '@/api-sdk/core'
import { signUpEndpoints } from '@/api-sdk/fr/invitations'
import { Button, dropToasts, showToast, Spacer, Text } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useOpenInbox } from '../../landing/useOpenInbox'
import { useT, type FrScreen } from '../../typed'
import { InvitationNotice } from './InvitationNotice'

/** What the toast is about. */
const SENT_AGAIN = 'invitationSentAgain'

export default function SignupEmployeeInviteExpired({
  navigation,
  route,
}: FrScreen<'EmployeeInviteExpired'>) {
  const t = useT()
  const api = useRawApi()
  const { trackEvent } = useTracking()
  const openInbox = useOpenInbox()
  const { guard, isSending, isDone, failure } = useSendGuard()

  // Its action must not close the sign-up that the new invitation has opened.
  useEffect(() => () => dropToasts(SENT_AGAIN), [])

  function leave() {
    if (openInbox) {
      trackEvent({ name: 'link_clicked', properties: { name: 'open_email_inbox' } })
      void openInbox()
    }
    navigation.reset({ routes: [{ name: 'Landing' }] })
  }

  const resend = () =>
    guard(async () => {
      await signUpEndpoints(api).resendEmployeeInviteEmail(route.params.token)
      if (!navigation.isFocused()) return DONE
      showToast({
        about: SENT_AGAIN,
        message: t('onboarding:signupEmployeeInviteExpiredScreen.toast.title'),
        action: {
          label: openInbox ? t('onboarding:employeeOnboardingStart.openMail') : t('app:cta.ok'),
          onPress: leave,
        },
        // It holds the only way on.
        duration: null,
        hideOnInteract: false,
      })
      return DONE
    })

  return (
    <InvitationNotice
      tumbit="think"
      title={t('onboarding:signupEmployeeInviteExpiredScreen.title')}
      paragraphs={[t('onboarding:signupEmployeeInviteExpiredScreen.message')]}
      ctas={
        <Button size="lg" disabled={isDone} progress={isSending} onPress={resend}>
          {t('onboarding:signupEmployeeInviteExpiredScreen.cta')}
        </Button>
      }
    >
      {failure ? (
        <Text role="alert" color="warning700HighContrast" textAlign="center">
          {t('app:errorGeneric')}
        </Text>
      ) : null}
      {/* The toast would cover the words. */}
      {isDone && <Spacer size="$px64" />}
    </InvitationNotice>
  )
}
