import { useCurrentUserQuery } from '@/api-sdk/be/profile'

/** The signed-in member's record. `loading` holds until the first answer or failure: a retry doesn't bring it back. */
export function useRefreshUser() {
  const { data, error, isFetched, refetch } = useCurrentUserQuery()
  return { data, error, loading: !data && !isFetched, refresh: refetch }
}
