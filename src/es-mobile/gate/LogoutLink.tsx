import { Screen } from '@/design-system'
import { useLogout } from '@/shared/common-mobile/session/useLogout'
import { useT } from '../typed'

/** For the bar of a screen without a way to the profile. */
export function LogoutLink() {
  const t = useT()
  const { logout } = useLogout()
  return <Screen.NavButton text={t('app:logoutSubmit')} onPress={() => logout()} />
}
