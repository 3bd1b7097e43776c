import { useFlagReader, type GlobalFeatureFlag } from '@/api-sdk/core'
import { useCountryApp } from '../app/CountryApp'

const none: GlobalFeatureFlag[] = []
const useNoQuery = () => undefined

/** The request for the flags, for a page that can't show without them. */
export const useFlagsQuery = () => (useCountryApp().useFlagsQuery ?? useNoQuery)()

/**
 * The member's flags, in any country. `isEnabled` and `getMetadata` never change: to react to the list's
 * arrival, depend on `areFeatureFlagsLoaded`.
 */
export function useFeatureFlags() {
  const query = useFlagsQuery()
  return useFlagReader(query ? query.data : none)
}
