import { useEffect } from 'react'
import { ConfigOrLanguageSwitcher } from '@/shared/common-mobile/landing/ConfigOrLanguageSwitcher'
import { useLandingPages } from '@/shared/common-mobile/landing/useLandingPages'
import { LandingScreen } from '@/shared/common-mobile/landing/LandingScreen'
import { useT, type FrScreen } from '../typed'
import { firstStep } from './firstStep'
import { WaysIn } from './WaysIn'

export default function FrLandingScreen({ navigation, route }: FrScreen<'Landing'>) {
  const t = useT()
  const inviteLink = route.params?.inviteLink

  useEffect(() => {
    if (!inviteLink) return
    const { name, params } = firstStep(inviteLink)
    // Whoever comes back here must not be sent on again.
    navigation.setParams({ inviteLink: undefined })
    navigation.navigate(name, params)
  }, [inviteLink, navigation])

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
