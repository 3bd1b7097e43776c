import { Screen } from '@/design-system'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { useT } from '../typed'

/** For the bar of a screen without a way to the profile. */
export function LogoutLink() {
  const t = useT()
  const logout = usePromptForLogout({ onlyIfUnsent: true })
  return <Screen.NavButton text={t('app:logoutSubmit')} onPress={() => logout()} />
}
