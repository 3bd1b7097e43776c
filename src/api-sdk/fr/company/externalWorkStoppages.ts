// Work stoppages that another insurer handles for a company: only administrators' web pages ask for them.
import { url, useCurrentUserId, type Id } from '../../core'
import { QueryKeyTag } from '../keys'
import { useSeveralCompaniesQuery, type SeveralCompaniesOptions } from './severalCompanies'

/** One answer for each company, in order. It fails when one of them does. */
export function useExternalizedWorkStoppagesQuery(
  companyIds: readonly Id[] = [],
  options: SeveralCompaniesOptions = {},
) {
  const userId = useCurrentUserId()
  return useSeveralCompaniesQuery(
    {
      queryKey: [QueryKeyTag.CompanyApi, { companyIds }, 'externalizedWorkStoppages'],
      companyIds,
      pathOf: (companyId) => url`/users/${userId}/prevoyance_work_stoppage_claims/${companyId}`,
    },
    { ...options, enabled: options.enabled !== false && userId !== null },
  )
}
