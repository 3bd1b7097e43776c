import { BottomSheet } from '@/design-system'
import { useT, type FrScreen } from '../typed'
import { WaysIn } from './WaysIn'

export default function OnboardingOrLoginScreen({ navigation }: FrScreen<'LandingOnboardingOrLoginModal'>) {
  const t = useT()
  return (
    <BottomSheet.View title={t('app:landingOnboardingOrLoginModal.title')} closeButton="close">
      <BottomSheet.Actions>
        {/* On iOS, a screen that is pushed over a sheet would open as a sheet too. */}
        <WaysIn
          onSignUp={() => navigation.replace('OnboardingChoiceModal')}
          onLogin={() => navigation.replace('Login')}
        />
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
