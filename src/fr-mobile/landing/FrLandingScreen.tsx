import { ConfigOrLanguageSwitcher } from '@/shared/common-mobile/landing/ConfigOrLanguageSwitcher'
import { useLandingPages } from '@/shared/common-mobile/landing/useLandingPages'
import { LandingScreen } from '@/shared/common-mobile/landing/LandingScreen'
import { useT, type FrScreen } from '../typed'
import { WaysIn } from './WaysIn'

export default function FrLandingScreen({ navigation }: FrScreen<'Landing'>) {
  const t = useT()
  return (
    <LandingScreen
      pages={useLandingPages(t)}
      onSlideshowEnd={() => navigation.navigate('LandingOnboardingOrLoginModal')}
      endPage={
        <WaysIn
          onSignUp={() => navigation.navigate('OnboardingChoiceModal')}
          onLogin={() => navigation.navigate('Login')}
        />
      }
      rightItem={<ConfigOrLanguageSwitcher onOpenPreferences={() => navigation.navigate('Preferences')} />}
    />
  )
}
