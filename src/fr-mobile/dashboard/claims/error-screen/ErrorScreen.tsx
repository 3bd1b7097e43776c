import { Screen } from '@/design-system'
import {
  ErrorScreen as CommonErrorScreen,
  type ErrorScreenProps,
} from '@/shared/common-mobile/screens/ErrorScreen'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { useT } from '../../../typed'

/** With `onPress` it offers another try. Going back and signing out are always possible. */
export function ErrorScreen({
  title,
  message,
  error,
  onPress,
}: Pick<ErrorScreenProps, 'title' | 'message' | 'error' | 'onPress'>) {
  const t = useT()
  const logout = usePromptForLogout({ onlyIfUnsent: true })
  return (
    <CommonErrorScreen
      leftItem={<Screen.BackButton />}
      title={title ?? t('app:errorScreen.title')}
      message={message ?? t('app:errorScreen.message')}
      error={error}
      buttonLabel={t('app:cta.retry')}
      onPress={onPress}
      logoutButtonLabel={t('app:cta.logout')}
      logoutFn={logout}
    />
  )
}
