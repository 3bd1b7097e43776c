import { useFlexbenInfoQuery, useHealthCoverageQuery } from '@/api-sdk/be/cover'
import { useUserGetSelectableHospitalizationDeclarationsQuery } from '@/api-sdk/be/hospitalizations'
import type { Id } from '@/api-sdk/core'
import type { CoverageFlags } from '../catalogue/coverageItem'
import { useCoverageItems } from '../catalogue/useCoverageItems'

/** What the lists need to know of one person. An `option` of the plan is shown in place of their own cover. */
export function usePersonsCoverage(beneficiaryId: Id | undefined, option: CoverageFlags | undefined) {
  const query = useHealthCoverageQuery(beneficiaryId)
  const flexben = useFlexbenInfoQuery(beneficiaryId)
  const stays = useUserGetSelectableHospitalizationDeclarationsQuery(beneficiaryId)
  const hasDeclaredHospitalizations = !!stays.data?.length
  const healthCoverage = option ?? query.data
  const items = useCoverageItems(
    healthCoverage,
    hasDeclaredHospitalizations,
    option ? undefined : flexben.data,
  )
  return {
    query,
    /** Until all have answered, `listedItems` may lack some. */
    queries: [query, flexben, stays],
    healthCoverage,
    hasDeclaredHospitalizations,
    /** Those that the categories offer. */
    listedItems: items.filter((item) => item.showInCoverageTable),
  }
}
