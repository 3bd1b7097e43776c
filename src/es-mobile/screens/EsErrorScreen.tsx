import { Screen } from '@/design-system'
import { ErrorScreen, type ErrorScreenProps } from '@/shared/common-mobile/screens/ErrorScreen'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { useDisplayIntercom } from '../support/useDisplayIntercom'
import { useT } from '../typed'

interface Props extends Omit<ErrorScreenProps, 'logoutFn' | 'helpButtonAction'> {
  showLogoutButton?: boolean
}

/** Without words of its own it speaks of an error in general, and `onPress` is the retry. A tab passes `leftItem={null}`. */
export function EsErrorScreen({ leftItem = <Screen.BackButton />, showLogoutButton = true, ...own }: Props) {
  const t = useT()
  const { isLoggedIn } = useIsLoggedIn()
  const logout = usePromptForLogout({ onlyIfUnsent: true })
  const { displayIntercomHome } = useDisplayIntercom()
  return (
    <ErrorScreen
      title={t('app:notFound')}
      message={t('app:errorGeneric')}
      buttonLabel={t('app:cta.retry')}
      logoutButtonLabel={t('app:logoutSubmit')}
      {...own}
      leftItem={leftItem}
      logoutFn={showLogoutButton && isLoggedIn ? logout : undefined}
      helpButtonAction={displayIntercomHome}
    />
  )
}
