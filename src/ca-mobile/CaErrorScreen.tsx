import { Screen } from '@/design-system'
import { links } from '@/platform/links'
import { useSitePages } from '@/shared/common-mobile/public-site/sitePages'
import {
  ErrorScreen,
  type ErrorScreenProps,
  type PageErrorProps,
} from '@/shared/common-mobile/screens/ErrorScreen'
import { useLogout } from '@/shared/common-mobile/session/useLogout'
import { useT } from './typed'

type Props = PageErrorProps & Pick<ErrorScreenProps, 'leftItem'>

/** Without words of its own it speaks of an error in general, and `onPress` is the retry. */
export function CaErrorScreen({ leftItem = <Screen.BackButton />, ...own }: Props) {
  const t = useT()
  const { logout } = useLogout()
  const { help } = useSitePages()
  return (
    <ErrorScreen
      title={t('app:notFound')}
      message={t('app:errorGeneric')}
      buttonLabel={t('app:cta.retry')}
      {...own}
      leftItem={leftItem}
      logoutButtonLabel={t('app:logoutSubmit')}
      logoutFn={logout}
      helpButtonAction={() => void links.open(help)}
    />
  )
}
