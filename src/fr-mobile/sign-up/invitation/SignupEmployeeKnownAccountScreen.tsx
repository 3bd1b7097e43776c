import { Button } from '@/design-system'
import { useT, type FrScreen } from '../../typed'
import { InvitationNotice } from './InvitationNotice'

export default function SignupEmployeeKnownAccount({ navigation }: FrScreen<'EmployeeInviteKnownAccount'>) {
  const t = useT()
  const logIn = () => navigation.reset({ index: 1, routes: [{ name: 'Landing' }, { name: 'Login' }] })
  return (
    <InvitationNotice
      tumbit="wink"
      hasFloatingItems
      title={t('onboarding:signupEmployeeKnownAccountScreen.title')}
      paragraphs={[t('onboarding:signupEmployeeKnownAccountScreen.message')]}
      ctas={
        <Button size="lg" onPress={logIn}>
          {t('app:landingOnboardingOrLoginModal.cta.login')}
        </Button>
      }
    />
  )
}
