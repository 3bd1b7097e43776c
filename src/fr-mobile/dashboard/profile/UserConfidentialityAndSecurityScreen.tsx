import { Screen } from '@/design-system'
import { useT } from '../../typed'
import { ConfidentialitySettings } from './ConfidentialitySettings'
import { SecuritySettings } from './SecuritySettings'

export default function UserConfidentialityAndSecurityScreen() {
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
          <SecuritySettings />
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
