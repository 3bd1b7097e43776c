import { BottomSheet } from '@/design-system'
import { useT, type BeScreen } from '../typed'
import { LandingLoginButtons } from './LandingLoginButtons'

export default function LandingLoginSheetScreen({ navigation }: BeScreen<'LandingLoginBottomSheet'>) {
  const t = useT()
  return (
    <BottomSheet.View title={t('app:landing.endPage.title')} closeButton="close">
      <BottomSheet.Actions>
        {/* On iOS, a screen that is pushed over a sheet would open as a sheet too. */}
        <LandingLoginButtons onLogin={() => navigation.replace('Login')} />
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
