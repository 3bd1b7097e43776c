import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'

/** Stands where a page speaks of the cover, once the answer on it has failed. */
export function CoverNotLoaded() {
  const query = useCurrentOrLastCoverageInfoQuery()
  return query.data || !query.isFetched ? null : <PendingSection queries={[query]} />
}
