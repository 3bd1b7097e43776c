import { useFlagReader } from '@/api-sdk/core'
import { useCountryApp } from '../app/CountryApp'

const none = { data: [] }
const useNoFlags = () => none

/**
 * The member's flags, in any country. `isEnabled` and `getMetadata` never change: to react to the list's
 * arrival, depend on `areFeatureFlagsLoaded`.
 */
export function useFeatureFlags() {
  const { useFlagsQuery = useNoFlags } = useCountryApp()
  return useFlagReader(useFlagsQuery().data)
}
