import { useEyewearUserEligibilityQuery } from '@/api-sdk/fr/eyewear'

/** Whether the member may buy from the insurer's opticians. */
export function useOpticiansAccess({ enabled }: { enabled: boolean }) {
  const { data, isFetched, refetch } = useEyewearUserEligibilityQuery({ enabled })
  return { isFetched, isAllowed: data?.canAccessStore === true, hasFailed: isFetched && !data, refetch }
}
