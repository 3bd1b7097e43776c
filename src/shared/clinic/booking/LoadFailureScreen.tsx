import { Screen } from '@/design-system'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { useT as useShellT } from '@/shared/common-mobile/typed'
import { useT } from '../typed'

interface Props {
  title: string
  error?: unknown
  onRetry(): Promise<unknown>
}

/** In place of a step of the booking, or of a session, whose answers haven't come. */
export function LoadFailureScreen({ title, error, onRetry }: Props) {
  const t = useT()
  const shellT = useShellT()
  return (
    <ErrorScreen
      title={title}
      message={t('medicalChat:mobileClinicBooking.availabilities.tryAgain')}
      error={error}
      buttonLabel={shellT('app:cta.retry')}
      onPress={onRetry}
      leftItem={<Screen.BackButton />}
    />
  )
}
