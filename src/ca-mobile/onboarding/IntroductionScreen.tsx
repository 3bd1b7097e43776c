import { Button } from '@/design-system'
import { OnboardingIntroduction } from '@/features/onboarding/OnboardingIntroduction'
import { useLogout } from '@/shared/common-mobile/session/useLogout'
import { useT, type CaScreen } from '../typed'
import { stepAfter } from './steps'

export default function EmployeeOnboardingIntroduction({
  navigation,
  route,
}: CaScreen<'EmployeeOnboardingIntroduction'>) {
  const t = useT()
  const { logout } = useLogout()
  return (
    <OnboardingIntroduction onSubmit={() => navigation.navigate(stepAfter(route.name))}>
      {/* It may be the wrong account, or somebody else's phone. */}
      <Button variant="plain" onPress={logout}>
        {t('app:logoutSubmit')}
      </Button>
    </OnboardingIntroduction>
  )
}
