import { ConfigOrLanguageSwitcher } from '@/shared/common-mobile/landing/ConfigOrLanguageSwitcher'
import { LandingScreen } from '@/shared/common-mobile/landing/LandingScreen'
import type { FrScreen } from '../typed'
import { usePages } from './usePages'
import { WaysIn } from './WaysIn'

export default function FrLandingScreen({ navigation }: FrScreen<'Landing'>) {
  return (
    <LandingScreen
      pages={usePages()}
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
