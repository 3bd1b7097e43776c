import { useNavigation } from '@react-navigation/native'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT } from '../typed'

/** Stands for a form until its record has come. Once it has, no failure takes the form away again. */
export function NoRecordScreen({ error, message }: { error: unknown; message?: string }) {
  const t = useT()
  const navigation = useNavigation()
  if (!error) return <LoadingScreenContainer />
  return (
    <ErrorScreen
      title={t('app:notFound')}
      message={message ?? t.error(error)}
      buttonLabel={t('app:navigationBack')}
      onPress={navigation.goBack}
    />
  )
}
