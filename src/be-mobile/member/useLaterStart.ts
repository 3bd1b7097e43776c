import { useCallback } from 'react'
import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { useDependentsQuery } from '@/api-sdk/be/family'
import type { JournalHospitalizationDeclaration } from '@/api-sdk/be/records/hospitalization'
import { hasEnded, hasStarted } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { firstDayOfCover } from './coverageStatus'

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
      const start = firstDayOfCover(patient, info)
      return start && !hasStarted(start, plannedAt) ? start : undefined
    },
    [family, info, today],
  )
}
