import { Screen } from '@/design-system'
import { SecuritySettings } from '@/shared/common-mobile/app-lock/SecuritySettings'
import { useT, type FrScreen } from '../../typed'
import { ConfidentialitySettings } from './ConfidentialitySettings'
import { PrivacySettings } from './privacy/PrivacySettings'

export default function UserConfidentialityAndSecurityScreen({
  navigation,
}: FrScreen<'UserConfidentialityAndSecurity'>) {
  const t = useT()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('app:userConfidentialityAndSecurityScreen.title')}
        leftItem={<Screen.BackButton />}
      />
      <Screen.ScrollView>
        <Screen.Title title={t('app:userConfidentialityAndSecurityScreen.titleMultiline')} />
        <Screen.Wrapper>
          <ConfidentialitySettings />
          <SecuritySettings
            onActivate={() => navigation.navigate('ActivatePinCode')}
            onChangeCode={() => navigation.navigate('PinCodeCreate', { isEditing: true })}
          />
          <PrivacySettings />
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
