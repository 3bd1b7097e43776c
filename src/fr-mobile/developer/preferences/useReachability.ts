import { useEffect, useState } from 'react'
import { useRawApi, type Api } from '@/api-sdk/core'

type Status = 'checking' | 'reachable' | 'unreachable'

/** Whether the API answers at its present host. A change of the host builds the client anew, and asks again. */
export function useReachability(): Status {
  const api = useRawApi()
  const [last, setLast] = useState<{ api: Api; status: Status }>()

  useEffect(() => {
    const settle = (status: Status) => setLast({ api, status })
    api
      .get<{ version?: unknown } | null>('/ping')
      .then((answer) => settle(answer?.version ? 'reachable' : 'unreachable'))
      .catch(() => settle('unreachable'))
  }, [api])

  // The answer of a former host says nothing of this one.
  return last?.api === api ? last.status : 'checking'
}
