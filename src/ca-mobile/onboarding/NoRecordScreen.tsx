import { useNavigation } from '@react-navigation/native'
import { Screen } from '@/design-system'
import { links } from '@/platform/links'
import { useSitePages } from '@/shared/common-mobile/public-site/sitePages'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT } from '../typed'

interface Props {
  error: unknown
  message?: string
  /** For a page that can't simply be opened again. */
  onRetry?(): unknown
}

/** Stands for a form until its record has come. Once it has, no failure takes the form away again. */
export function NoRecordScreen({ error, message, onRetry }: Props) {
  const t = useT()
  const navigation = useNavigation()
  const { help } = useSitePages()
  if (!error) return <LoadingScreenContainer />
  return (
    <ErrorScreen
      title={t('app:notFound')}
      message={message ?? t.error(error)}
      leftItem={onRetry && <Screen.BackButton />}
      buttonLabel={t(onRetry ? 'app:cta.retry' : 'app:navigationBack')}
      onPress={onRetry ?? navigation.goBack}
      helpButtonAction={() => void links.open(help)}
    />
  )
}
