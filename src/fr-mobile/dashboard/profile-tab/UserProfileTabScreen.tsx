import { ListItem, Screen } from '@/design-system'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { useT } from '../../typed'

export default function UserProfileTabScreen() {
  const t = useT()
  const promptForLogout = usePromptForLogout()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav isRoot title={t('app:userProfileTabScreen.title')} />
      <ListItem title={t('app:logoutSubmit')} onPress={promptForLogout} />
    </Screen.Container>
  )
}
