import { useUserDependentsQuery, type EsDependent } from '@/api-sdk/es/family'

/** The family, the member too. After a failed refresh both the list and `error` are there. */
export function useRefreshUserDependents() {
  const { data, error, isLoading, refetch } = useUserDependentsQuery()
  return {
    loading: isLoading,
    userDependents: data,
    error,
    /** Never rejects. */
    refreshUserDependents: async (): Promise<EsDependent[] | undefined> => (await refetch()).data,
  }
}
