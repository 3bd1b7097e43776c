// Work stoppages that another insurer handles for a company: only administrators' web pages ask for them.
import { url, useApiQuery, useCamelCaseApi, useCurrentUserId, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

/** One answer for each company, in order. It fails when one of them does. */
export function useExternalizedWorkStoppagesQuery(companyIds: readonly Id[] = [], enabled = true) {
  const api = useCamelCaseApi()
  const userId = useCurrentUserId()
  const read = (companyId: Id) => api.get(url`/users/${userId}/prevoyance_work_stoppage_claims/${companyId}`)
  return useApiQuery(
    [QueryKeyTag.CompanyApi, { companyIds }, 'externalizedWorkStoppages'],
    () => Promise.all(companyIds.map(read)),
    { shape: ['unknown'], saved: false, enabled: enabled && userId !== null && companyIds.length > 0 },
  )
}
