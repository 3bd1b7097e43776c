import { useMemo } from 'react'
import { useRequiredDocumentsPerCareActTypeQuery } from '@/api-sdk/be/claims'
import { useUserGetSelectableHospitalizationDeclarationsQuery } from '@/api-sdk/be/hospitalizations'
import { listedSoFar } from '@/api-sdk/core'
import { useClaim } from '../context'

/** The reasons that the chosen person is offered. */
export function useReasons() {
  const { beneficiaryId } = useClaim().claim
  const query = useRequiredDocumentsPerCareActTypeQuery()
  const stays = useUserGetSelectableHospitalizationDeclarationsQuery(beneficiaryId)
  // When the stays can't be loaded the reason stays, and its own screen offers the retry.
  const hasNoStay = stays.data?.length === 0
  const items = useMemo(
    () => listedSoFar(query.data).filter(({ reason }) => reason !== 'hospitalization' || !hasNoStay),
    [query.data, hasNoStay],
  )
  return { query, items, isWaitingForStays: !stays.data && !stays.isFetched }
}
