import type { CompanyPopulations } from '@/api-sdk/fr/company/administratorSelfInsurance'
import { SelectInput } from '@/design-system'
import { useT } from '../../typed'

interface Props {
  companies: readonly CompanyPopulations[]
  selectedCompanyId?: number
  onCompanyChange(company: CompanyPopulations | undefined): void
}

export function CompanySelector({ companies, selectedCompanyId, onCompanyChange }: Props) {
  const t = useT()
  const sorted = [...companies].sort((a, b) => a.displayName.localeCompare(b.displayName))
  return (
    <SelectInput
      placeholder={t('app:companySelector.placeholder')}
      items={sorted.map(({ id, displayName }) => ({ value: id, label: displayName }))}
      value={selectedCompanyId}
      onChange={(chosen) => onCompanyChange(companies.find(({ id }) => id === chosen))}
    />
  )
}
