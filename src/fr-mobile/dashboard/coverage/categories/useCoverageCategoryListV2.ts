import { listedSoFar } from '@/api-sdk/core'
import { useFrNavigation, useT } from '../../../typed'
import { useGuaranteesQuery, type PlanVersion } from '../../../policy/useMyCoverage'
import { alternativeMedicineOf, getCoverageCategories, listedIn, type CoverageCategory } from './categories'

export function useCoverageCategoryListV2(version: PlanVersion) {
  const t = useT()
  const navigation = useFrNavigation()
  const { data: healthCoverage, isLoading, isError, refetch } = useGuaranteesQuery(version)
  const guarantees = listedSoFar(healthCoverage?.renderedGuaranteesV2)
  const alternativeMedicineGuarantees = alternativeMedicineOf(guarantees)
  return {
    healthCoverage,
    isInitialLoading: isLoading,
    isError: isError && !healthCoverage,
    refetch,
    coverageCategories: getCoverageCategories(guarantees, t),
    alternativeMedicineGuarantees,
    openCategoryDetail: (coverageCategory: CoverageCategory) =>
      navigation.navigate('CoverageCategoryDetailV2', {
        coverageCategory,
        coverageCategoryItems: listedIn(coverageCategory.name, guarantees),
        alternativeMedicineGuarantees,
      }),
  }
}
