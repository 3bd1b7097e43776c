import { useFlexbenInfoQuery, useHealthCoverageQuery } from '@/api-sdk/be/cover'
import type { Id } from '@/api-sdk/core'
import type { CoverageFlags } from '../catalogue/coverageItem'
import { useCoverageItems } from '../catalogue/useCoverageItems'
import { useHasDeclaredHospitalizations } from '../useHasDeclaredHospitalizations'

/** What the lists need to know of one person. An `option` of the plan is shown in place of their own cover. */
export function usePersonsCoverage(beneficiaryId: Id | undefined, option: CoverageFlags | undefined) {
  const query = useHealthCoverageQuery(beneficiaryId)
  const { data: flexbenInfo, isLoading } = useFlexbenInfoQuery(beneficiaryId)
  const { hasDeclaredHospitalizations, isInitialLoading } = useHasDeclaredHospitalizations(beneficiaryId)
  const healthCoverage = option ?? query.data
  const items = useCoverageItems(
    healthCoverage,
    hasDeclaredHospitalizations,
    option ? undefined : flexbenInfo,
  )
  return {
    query,
    /** Until then, `listedItems` may lack some. */
    isSettled: !!query.data && !isLoading && !isInitialLoading,
    healthCoverage,
    hasDeclaredHospitalizations,
    /** Those that the categories offer. */
    listedItems: items.filter((item) => item.showInCoverageTable),
  }
}
