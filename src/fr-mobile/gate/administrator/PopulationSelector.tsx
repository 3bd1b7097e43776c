import { useEffect, useState } from 'react'
import type { CompanyPopulation } from '@/api-sdk/fr/company/administratorSelfInsurance'
import { SelectInput, VStack } from '@/design-system'
import { useT } from '../../typed'
import {
  ADMIN_FACING_PROFESSIONAL_CATEGORY,
  computeAvailablePopulationCriteria,
  findPopulation,
} from './populations'

interface Props {
  companyPopulations: readonly CompanyPopulation[]
  selectedCompanyId: number
  /** Gets the population that the choices lead to, also before the first one. */
  onPopulationChange(population: CompanyPopulation | undefined): void
}

/** As many questions as it takes to tell the company's populations apart: none, one or two. */
export const PopulationSelector = (props: Props) => <Questions key={props.selectedCompanyId} {...props} />

function Questions({ companyPopulations, onPopulationChange }: Props) {
  const t = useT()
  const [{ category, ccnCode }, setChosen] = useState<{ category?: string; ccnCode?: string }>({})
  const criteria = computeAvailablePopulationCriteria(companyPopulations, category)
  const population = findPopulation(companyPopulations, category, ccnCode)
  useEffect(() => onPopulationChange(population), [population, onPopulationChange])

  const categories = [...criteria.availableProfessionalCategories].sort((a, b) => a.localeCompare(b))
  const agreements = [...criteria.availableCCNs].sort((a, b) => a.code.localeCompare(b.code))
  return (
    <VStack gap="$px12">
      {criteria.isProfessionalCategoryCriterionEnabled && (
        <SelectInput
          placeholder={t('app:populationSelector.placeholder.selectACategory')}
          items={categories.map((value) => ({
            value,
            label: ADMIN_FACING_PROFESSIONAL_CATEGORY[value] ?? value,
          }))}
          value={category}
          onChange={(chosen) => setChosen({ category: chosen })}
        />
      )}
      {criteria.isCCNCriterionEnabled && (
        <SelectInput
          placeholder={t('app:populationSelector.placeholder.selectACCN')}
          items={agreements.map(({ code, name }) => ({ value: code, label: name ?? code }))}
          value={ccnCode}
          onChange={(chosen) => setChosen({ category, ccnCode: chosen })}
        />
      )}
    </VStack>
  )
}
