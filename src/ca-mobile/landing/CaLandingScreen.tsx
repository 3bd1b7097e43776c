import { ConfigOrLanguageSwitcher } from '@/shared/common-mobile/landing/ConfigOrLanguageSwitcher'
import { useLandingPages } from '@/shared/common-mobile/landing/useLandingPages'
import { LandingScreen } from '@/shared/common-mobile/landing/LandingScreen'
import { useT, type CaScreen } from '../typed'
import { LandingLoginButtons } from './LandingLoginButtons'

export default function CaLandingScreen({ navigation }: CaScreen<'Landing'>) {
  const t = useT()
  return (
    <LandingScreen
      taglineOverride={t('app:landing.tagline')}
      pages={useLandingPages(t)}
      onSlideshowEnd={() => navigation.navigate('LandingLoginBottomSheet')}
      endPage={<LandingLoginButtons onLogin={() => navigation.navigate('Login')} />}
      rightItem={<ConfigOrLanguageSwitcher onOpenPreferences={() => navigation.navigate('Preferences')} />}
    />
  )
}
