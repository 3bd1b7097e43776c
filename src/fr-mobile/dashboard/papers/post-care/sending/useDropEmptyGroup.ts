import { useEffect } from 'react'
import { useApiSdk } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { useLatest } from '@/foundation/hooks'
import { useTypedDispatch } from '../../../../store/hooks'
import { dropGroupIfEmptyAction } from '../../uploads/emptyGroups'
import type { CareRequest } from '../request'

/** For a member who takes the failed papers out and leaves: no request without papers stays on the server. */
export function useDropEmptyGroup({ documentGroupId, isSending }: CareRequest, hasArrived: boolean) {
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const emptyId = useLatest(isSending || hasArrived ? undefined : documentGroupId)

  useEffect(() => {
    const tools = createTools(sdk)
    function onLeave() {
      if (emptyId.current) void dispatch(dropGroupIfEmptyAction(emptyId.current, tools))
    }
    return onLeave
  }, [dispatch, emptyId, sdk])
}
