// A company may have a contract for each part of its staff: by professional category, by collective agreement, or both.
import type { CompanyPopulation } from '@/api-sdk/fr/company/administratorSelfInsurance'
import { ProfessionalCategory } from '@/api-sdk/fr/enums/company'
import { isDefined } from '@/foundation/isDefined'

/** The law's own words, in every language. */
export const ADMIN_FACING_PROFESSIONAL_CATEGORY: Partial<Record<string, string>> = {
  [ProfessionalCategory.Cadres]: 'Cadres',
  [ProfessionalCategory.NonCadres]: 'Non-cadres',
}

/** What tells the populations apart. The agreements are those of the category, once it is chosen. */
export function computeAvailablePopulationCriteria(
  companyPopulations: readonly CompanyPopulation[] = [],
  selectedCategory?: string,
) {
  const categories = companyPopulations.map(({ professionalCategory }) => professionalCategory || undefined)
  const availableProfessionalCategories = [...new Set(categories.filter(isDefined))]
  const isProfessionalCategoryCriterionEnabled = availableProfessionalCategories.length > 0

  const agreements = new Map<string, { name: string | null; code: string }>()
  for (const { professionalCategory, ccnCode: code, ccnName: name } of companyPopulations) {
    const isOffered =
      !selectedCategory ||
      !isProfessionalCategoryCriterionEnabled ||
      professionalCategory === selectedCategory
    if (isOffered && code && !agreements.has(code)) agreements.set(code, { name, code })
  }
  return {
    availableProfessionalCategories,
    isProfessionalCategoryCriterionEnabled,
    availableCCNs: [...agreements.values()],
    isCCNCriterionEnabled: agreements.size > 0,
  }
}

/** The first that fits every criterion there is. */
export function findPopulation(
  companyPopulations: readonly CompanyPopulation[],
  category: string | undefined,
  ccnCode: string | undefined,
) {
  const criteria = computeAvailablePopulationCriteria(companyPopulations, category)
  return companyPopulations.find(
    (population) =>
      (!criteria.isProfessionalCategoryCriterionEnabled || population.professionalCategory === category) &&
      (!criteria.isCCNCriterionEnabled || population.ccnCode === ccnCode),
  )
}
