import { useMemo } from 'react'
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useHealthProfessionalsByInsuranceProfileQuery } from '@/api-sdk/fr/healthProfessionals'
import { useCareEventsPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'

type Care = Pick<CareEventPublic, 'healthProfessionalId' | 'careDate'>

/** Favourites, then primary care, then those seen most often, then those seen last. */
export const sortProfessionals = (professionals: HealthProfessional[], cares: Care[] = []) =>
  professionals
    .filter(({ name }) => name)
    .map((one) => ({ one, seen: cares.filter((care) => care.healthProfessionalId === one.id) }))
    .sort(
      (a, b) =>
        Number(!!b.one.isFavorite) - Number(!!a.one.isFavorite) ||
        Number(!!b.one.isPrimaryCare) - Number(!!a.one.isPrimaryCare) ||
        b.seen.length - a.seen.length ||
        (b.seen[0]?.careDate ?? '').localeCompare(a.seen[0]?.careDate ?? ''),
    )
    .map(({ one }) => one)

export function useFavoriteAndSuggestedHealthProfessionalsQuery() {
  const profile = useInsuranceProfileQuery(useCurrentUserId())
  const profileId = profile.data?.id
  const cares = useCareEventsPublicQuery(profileId)
  const professionals = useHealthProfessionalsByInsuranceProfileQuery(profileId)
  const data = useMemo(
    () => professionals.data && sortProfessionals(professionals.data, cares.data),
    [professionals.data, cares.data],
  )
  return {
    data,
    cares: listedSoFar(cares.data),
    isInitialLoading: profile.isLoading || professionals.isLoading || cares.isLoading,
    isSuccess: !!professionals.data && !!cares.data,
    /** There is no list, and none will come without `retry`. */
    isError: !data && (professionals.isError || (profile.isError && !profileId)),
    isIncomplete: professionals.isIncomplete,
    retry: () => (profileId ? professionals.refetch() : profile.refetch()),
  }
}
