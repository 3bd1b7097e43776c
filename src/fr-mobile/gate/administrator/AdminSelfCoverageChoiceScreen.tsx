import { useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import {
  useUserAdminedCompaniesPopulationsQuery,
  type CompanyPopulation,
  type CompanyPopulations,
} from '@/api-sdk/fr/company/administratorSelfInsurance'
import { Button } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT } from '../../typed'
import { CompanySelector } from './CompanySelector'
import { CoverageChoice } from './CoverageChoice'
import { PopulationSelector } from './PopulationSelector'
import { useCoverageChoice } from './useCoverageChoice'

const TEXTS = 'app:adminSelfCoverageChoiceScreen'

export default function AdminSelfCoverageChoice() {
  const t = useT()
  const companies = useUserAdminedCompaniesPopulationsQuery(useCurrentUserId())
  const [company, setCompany] = useState<CompanyPopulations>()
  const [population, setPopulation] = useState<CompanyPopulation>()
  const { handleEmployeeOnboarding, handleIndividualOnboarding, employee, individual } = useCoverageChoice()
  // A company without populations insures everybody alike.
  const isChosen = company?.populations.length === 0 || population !== undefined

  return (
    <StepPage title={t(`${TEXTS}.title`)}>
      <CoverageChoice
        title={t(`${TEXTS}.company.title`)}
        explanation={t(`${TEXTS}.company.explanation`)}
        failure={employee.failure}
      >
        {companies.data ? (
          <CompanySelector
            companies={companies.data}
            selectedCompanyId={company?.id}
            onCompanyChange={setCompany}
          />
        ) : (
          <PendingSection queries={[companies]} />
        )}
        {company && (
          <PopulationSelector
            companyPopulations={company.populations}
            selectedCompanyId={company.id}
            onPopulationChange={setPopulation}
          />
        )}
        <Button
          disabled={!isChosen || individual.isSending}
          progress={employee.isSending}
          onPress={() => company && handleEmployeeOnboarding(company.id, population)}
        >
          {t(`${TEXTS}.company.cta`)}
        </Button>
      </CoverageChoice>
      <CoverageChoice
        title={t(`${TEXTS}.individual.title`)}
        explanation={t(`${TEXTS}.individual.explanation`)}
        failure={individual.failure}
      >
        <Button
          variant="secondary"
          disabled={employee.isSending}
          progress={individual.isSending}
          onPress={handleIndividualOnboarding}
        >
          {t(`${TEXTS}.individual.cta`)}
        </Button>
      </CoverageChoice>
    </StepPage>
  )
}
