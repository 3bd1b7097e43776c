import { useUserGetSelectableHospitalizationDeclarationsQuery } from '@/api-sdk/be/hospitalizations'
import type { Id } from '@/api-sdk/core'

export function useHasDeclaredHospitalizations(userId: Id | null | undefined) {
  const { data, isLoading } = useUserGetSelectableHospitalizationDeclarationsQuery(userId)
  return { isInitialLoading: isLoading, hasDeclaredHospitalizations: !!data?.length }
}
