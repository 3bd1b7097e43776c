import { Screen } from '@/design-system'
import {
  ErrorScreen as CommonErrorScreen,
  type PageErrorProps,
} from '@/shared/common-mobile/screens/ErrorScreen'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { useT } from '../../../typed'

/** With `onPress` it offers another try. Going back and signing out are always possible. */
export function ErrorScreen({ title, message, ...own }: PageErrorProps) {
  const t = useT()
  const logout = usePromptForLogout({ onlyIfUnsent: true })
  return (
    <CommonErrorScreen
      {...own}
      leftItem={<Screen.BackButton />}
      title={title ?? t('app:errorScreen.title')}
      message={message ?? t('app:errorScreen.message')}
      buttonLabel={t('app:cta.retry')}
      logoutButtonLabel={t('app:logoutSubmit')}
      logoutFn={logout}
    />
  )
}
