import { Button, VStack } from '@/design-system'
import { ConfigOrLanguageSwitcher } from '@/shared/common-mobile/landing/ConfigOrLanguageSwitcher'
import { LandingScreen } from '@/shared/common-mobile/landing/LandingScreen'
import { useOpen, useT, type EsScreen } from '../typed'

export default function EsLandingScreen({ navigation }: EsScreen<'Landing'>) {
  const t = useT()
  const discover = useOpen()('DoctorSearch')
  return (
    <LandingScreen
      rightItem={<ConfigOrLanguageSwitcher onOpenPreferences={() => navigation.navigate('Preferences')} />}
      endPage={
        <VStack gap="$px12">
          <Button size="lg" onPress={() => navigation.navigate('Login')}>
            {t('app:landingLoginCta')}
          </Button>
          <Button size="lg" variant="secondary" onPress={discover}>
            {t('app:landingDiscoverCta')}
          </Button>
        </VStack>
      }
    />
  )
}
