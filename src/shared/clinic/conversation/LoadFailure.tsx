import { Screen } from '@/design-system'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { useT } from '../typed'

export function LoadFailure({ isNotFound, onRetry }: { isNotFound: boolean; onRetry(): Promise<unknown> }) {
  const t = useT()
  const reason = isNotFound ? 'notFound' : 'loadFailed'
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton />}
      title={t(`medicalChat:conversation.${reason}.title`)}
      message={t(`medicalChat:conversation.${reason}.message`)}
      buttonLabel={t('medicalChat:conversation.loadFailed.retry')}
      onPress={isNotFound ? undefined : onRetry}
    />
  )
}
