// Sales pages note what somebody does who is asked to sign for a company.
import { url, useApiQuery, useCamelCaseApi, type Id } from '../../core'

interface Activity {
  approvalRequestId: Id | null | undefined
  action: string
}

/**
 * Notes what the signer does, such as opening the page, once the hook is mounted. One request has one entry,
 * whatever the action, and a refresh notes it again.
 */
export function useAppendActivityLogs({ approvalRequestId, action }: Activity) {
  const api = useCamelCaseApi()
  const path = url`/contracting/activity_logs/${approvalRequestId}/${action}`
  return useApiQuery(['AppendActivityLogs', { approvalRequestId }], () => api.post(path), {
    shape: 'unknown',
    saved: false,
    enabled: path.ready,
    // A try whose answer was lost may have been noted.
    retry: false,
    refetchOnReconnect: false,
    refetchOnWindowFocus: false,
    staleTime: Infinity,
  })
}
