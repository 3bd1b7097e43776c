import { useIsFocused } from '@react-navigation/native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Screen } from '@/design-system'
import { useEncryptionKeys } from '@/encryption'
import { ClinicNewConsentValidationBottomSheet } from '@/shared/clinic/consent/ClinicNewConsentValidationBottomSheet'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { HealthTabLayout } from './HealthTabLayout'
import { Redirection } from './redirections'
import { useSignOutWithoutPasswordHash } from './useSignOutWithoutPasswordHash'

export default function HealthTabScreen({ navigation, route }: FrScreen<'HealthTab'>) {
  const t = useT()
  const open = useOpen()
  const { top } = useSafeAreaInsets()
  useSignOutWithoutPasswordHash()
  // The keys are then ready by the time that the member writes.
  useEncryptionKeys()
  const { showAll, fakeSessions, ...redirection } = route.params ?? {}
  // A tab stays drawn below other screens, where its sheet would open over them.
  const isInFront = useIsFocused() && !redirection.redirectTo
  const resetRedirection = () => navigation.setParams({ redirectTo: undefined, redirectToParams: undefined })

  return (
    <Screen.Container>
      <Screen.Gradient variant="pink-to-blue-header" animated maxHeightWhenCollapsed={top + 72} />
      <Screen.Nav isRoot title={t('app:healthTab.title')} />
      <HealthTabLayout open={open} showAll={showAll} fakeSessions={fakeSessions} />
      {isInFront && <ClinicNewConsentValidationBottomSheet />}
      <Redirection {...redirection} onRedirected={resetRedirection} />
    </Screen.Container>
  )
}
