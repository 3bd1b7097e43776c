import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { useT } from '../../typed'

/** Its name, for a sentence, or nothing yet. The list leaves exemptions out until they are signed, so it is read anew. */
export function useExemptingCompany(exemptionId: Id) {
  const t = useT()
  const { data, isFetching } = useUserStatesQuery(useCurrentUserId(), false, false, { staleTime: 0 })
  const name = data?.find((state) => state.exemptionId === exemptionId)?.companyDisplayName
  return name ?? (isFetching ? undefined : t('app:exemptingCompany.unknown'))
}
