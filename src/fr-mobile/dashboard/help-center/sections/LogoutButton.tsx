import { Screen } from '@/design-system'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { useT } from '../../../typed'

/** For a member who reads our help because their account can't open anything else yet. */
export function LogoutButton() {
  const t = useT()
  const promptForLogout = usePromptForLogout()
  return <Screen.NavButton text={t('app:cta.logout')} onPress={promptForLogout} />
}
