import { useEffect, useState } from 'react'
import { useRawApi, type Api } from '@/api-sdk/core'
import { executeHttpRequest } from '@/api-sdk/core/http/executeHttpRequest'
import { hostOf } from '@/api-sdk/core/http/hosts'

type Status = 'checking' | 'reachable' | 'unreachable'

/** Whether the API's host answers. A change of the host builds the client anew, and asks again. */
export function useReachability(): Status {
  const api = useRawApi()
  const [last, setLast] = useState<{ api: Api; status: Status }>()

  useEffect(() => {
    const settle = (status: Status) => setLast({ api, status })
    executeHttpRequest(`${hostOf(api.apiHost)}/ping`, { method: 'GET' })
      .then((answer) =>
        settle((answer as { version?: unknown } | null)?.version ? 'reachable' : 'unreachable'),
      )
      .catch(() => settle('unreachable'))
  }, [api])

  // The answer of a former host says nothing of this one.
  return last?.api === api ? last.status : 'checking'
}
