import { UnsentRequests } from '@/shared/common-mobile/papers/sending/UnsentRequests'
import { requestQueue } from '../../member/requests'
import { useAuthorization } from './useAuthorization'

export function UnsentAuthorisations() {
  const { careAct, dependentId, files } = useAuthorization().request
  return (
    <UnsentRequests
      queue={requestQueue}
      // One that failed in the form is still there, as long as the app runs.
      isShown={({ kind, fields }) =>
        kind === 'authorisation' &&
        !(files.length && careAct?.kivoId === fields.service_id && dependentId === fields.dependent_id)
      }
      describe={({ subject }) => subject ?? ''}
    />
  )
}
