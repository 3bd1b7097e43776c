import { useAddressQuery } from '@/api-sdk/common/address'

/** The signed-in member's address. `loading` holds until the first answer or failure, and a failed refresh keeps `data`. */
export function useRefreshUserAddress() {
  const { data, error, isFetched, refetch } = useAddressQuery()
  return { data, error, loading: !data && !isFetched, refresh: refetch }
}
