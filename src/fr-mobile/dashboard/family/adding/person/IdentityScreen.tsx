import { useState } from 'react'
import { useAddBeneficiaryFormQuery } from '@/api-sdk/fr/beneficiary/adding'
import { useHealthPricingInputsQuery } from '@/api-sdk/fr/insurance/healthPricing'
import { useHealthPlanQuery } from '@/api-sdk/fr/insurance/plans'
import { usePolicyContractQuery } from '@/api-sdk/fr/insurance/policies'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { findMaxChildAge } from '../../../../pricing/beneficiarySpecs'
import { useTmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { ErrorScreen } from '../../../claims/error-screen/ErrorScreen'
import { useFlowTitle } from '../AddBeneficiaryWrapper'
import { fromSavedForm } from '../steps'
import { useCoveredFamily, usePolicyId } from '../useFamily'
import { IdentityForm } from './IdentityForm'

export default function IdentityScreen() {
  const title = useFlowTitle()
  const { type = 'partner' } = useTmpBeneficiary()
  const policyId = usePolicyId()
  const family = useCoveredFamily()
  const inputs = useHealthPricingInputsQuery({ policyId }, undefined)
  const contract = usePolicyContractQuery(policyId)
  const plan = useHealthPlanQuery(contract.data?.currentPlanId, undefined)
  const saved = useAddBeneficiaryFormQuery(policyId, type, { refetchOnMount: 'always', saved: false })

  // The saved form is read once, before anything can be typed. When it fails, the member starts from nothing.
  const [start, setStart] = useState<{ draft: ReturnType<typeof fromSavedForm> }>()
  if (!start && saved.isFetchedAfterMount) setStart({ draft: fromSavedForm(saved.data, family) })

  if (!policyId) return <ErrorScreen />
  if (!start || !inputs.data || contract.isLoading || plan.isLoading)
    return <PendingPage queries={[inputs]} title={title} />
  const maxChildAge = findMaxChildAge(inputs.data)
  return (
    <IdentityForm
      type={type}
      draft={start.draft}
      maxEnrollmentAge={plan.data?.maxEnrollmentAge}
      childAgeLimit={maxChildAge >= 0 ? maxChildAge + 1 : undefined}
    />
  )
}
