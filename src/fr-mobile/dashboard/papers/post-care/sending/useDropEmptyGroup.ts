import { useEffect } from 'react'
import { useApiSdk } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { useLatest } from '@/foundation/hooks'
import { useTypedDispatch } from '../../../../store/hooks'
import { dropGroupIfEmptyAction } from '../../uploads/emptyGroups'
import { documentsOf, isSent, type CareRequest } from '../request'

/** For a member who takes the failed papers out and leaves: no request without papers stays on the server. */
export function useDropEmptyGroup(request: CareRequest) {
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const latest = useLatest(request)

  useEffect(() => {
    const tools = createTools(sdk)
    function onLeave() {
      const { documentGroupId, isSending } = latest.current
      if (documentGroupId && !isSending && !documentsOf(latest.current).some(isSent))
        void dispatch(dropGroupIfEmptyAction(documentGroupId, tools))
    }
    return onLeave
  }, [dispatch, latest, sdk])
}
