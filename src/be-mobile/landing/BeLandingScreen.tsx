/*
 * Fills the shared landing screen with this app's slides, tagline and buttons, and connects them
 * to navigation. The end of the slideshow opens the login sheet, while the login button on the
 * last page goes to the sign-in directly.
 */
import { ConfigOrLanguageSwitcher } from '@/shared/common-mobile/landing/ConfigOrLanguageSwitcher'
import { LandingScreen } from '@/shared/common-mobile/landing/LandingScreen'
import { useT, type BeScreen } from '../typed'
import { LandingLoginButtons } from './LandingLoginButtons'
import { usePages } from './usePages'

export default function BeLandingScreen({ navigation }: BeScreen<'Landing'>) {
  const t = useT()
  return (
    <LandingScreen
      taglineOverride={t('app:landing.tagline')}
      pages={usePages()}
      onSlideshowEnd={() => navigation.navigate('LandingLoginBottomSheet')}
      endPage={<LandingLoginButtons onLogin={() => navigation.navigate('Login')} />}
      rightItem={<ConfigOrLanguageSwitcher onOpenPreferences={() => navigation.navigate('Preferences')} />}
    />
  )
}
