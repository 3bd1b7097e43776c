import { Screen } from '@/design-system'
import {
  ErrorScreen,
  type ErrorScreenProps,
  type PageErrorProps,
} from '@/shared/common-mobile/screens/ErrorScreen'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { useDisplayIntercom } from '../support/useDisplayIntercom'
import { useT } from '../typed'

interface Props extends PageErrorProps, Pick<ErrorScreenProps, 'buttonLabel'> {
  /** The back button, unless given. `null` for a tab. */
  leftItem?: ErrorScreenProps['leftItem']
  showLogoutButton?: boolean
}

/** Without words of its own it speaks of an error in general, and `onPress` is the retry. */
export function BeErrorScreen({ leftItem = <Screen.BackButton />, showLogoutButton = true, ...own }: Props) {
  const t = useT()
  const logout = usePromptForLogout({ onlyIfUnsent: true })
  const { displayIntercomConversationsList } = useDisplayIntercom()
  return (
    <ErrorScreen
      title={t('app:notFound')}
      message={t('app:errorGeneric')}
      buttonLabel={t('app:cta.retry')}
      {...own}
      leftItem={leftItem}
      logoutButtonLabel={t('app:logoutSubmit')}
      logoutFn={showLogoutButton ? logout : undefined}
      helpButtonAction={() => displayIntercomConversationsList()}
    />
  )
}
