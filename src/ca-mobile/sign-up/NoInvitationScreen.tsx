import { isRefusal, type RequestError } from '@/api-sdk/core'
import { NoRecordScreen } from '../onboarding/NoRecordScreen'
import { useT } from '../typed'

interface Props {
  token: string | null
  error: RequestError | null
  refetch(): unknown
}

/** Stands for a page until its invitation has come, and says why it can't be used. */
export function NoInvitationScreen({ token, error, refetch }: Props) {
  const t = useT()
  const unknown = error?.status === 404 ? t('app:invitation.unknown') : undefined
  return (
    <NoRecordScreen
      error={error}
      message={token ? unknown : t('app:invitation.missing')}
      onRetry={token && !isRefusal(error) ? refetch : undefined}
    />
  )
}
