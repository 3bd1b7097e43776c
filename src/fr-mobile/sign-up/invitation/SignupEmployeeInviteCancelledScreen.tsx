import { Screen } from '@/design-system'
import { useT } from '../../typed'
import { InvitationNotice } from './InvitationNotice'

export default function SignupEmployeeInviteCancelled() {
  const t = useT()
  return (
    <InvitationNotice
      tumbit="think"
      navLeftItem={<Screen.BackButton />}
      title={t('onboarding:signupEmployeeInviteCancelledScreen.title')}
      paragraphs={[
        t('onboarding:signupEmployeeInviteCancelledScreen.message.paragraph.first'),
        t('onboarding:signupEmployeeInviteCancelledScreen.message.paragraph.second'),
      ]}
    />
  )
}
