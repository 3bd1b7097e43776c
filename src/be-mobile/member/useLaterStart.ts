import { useCallback } from 'react'
import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { useDependentsQuery } from '@/api-sdk/be/family'
import type { JournalHospitalizationDeclaration } from '@/api-sdk/be/records/hospitalization'
import { hasEnded, hasStarted } from '@/foundation/dates'
import { useToday } from '@/foundation/today'

export type WhoseStay = Partial<Pick<JournalHospitalizationDeclaration, 'plannedAt' | 'insuranceProfileId'>>

/**
 * Gives the patient's first day of cover when a stay that is still to come lies before it, as between two employers. An
 * earlier stay may have belonged to the cover before.
 */
export function useLaterStart() {
  const today = useToday()
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  const { data: family } = useDependentsQuery({})
  return useCallback(
    ({ plannedAt, insuranceProfileId }: WhoseStay) => {
      if (!plannedAt || hasEnded(plannedAt, today)) return undefined
      const patient = family?.find(({ insuranceProfile }) => insuranceProfile?.id === insuranceProfileId)
      // While the family isn't known, its own first day counts: nobody is covered before that.
      const start = family ? patient?.startDate : info?.coverageStartDate
      return start && !hasStarted(start, plannedAt) ? start : undefined
    },
    [family, info, today],
  )
}
