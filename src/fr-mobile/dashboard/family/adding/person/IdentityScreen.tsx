import { useState } from 'react'
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useAddBeneficiaryFormQuery } from '@/api-sdk/fr/beneficiary/adding'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useHealthPricingInputsQuery } from '@/api-sdk/fr/insurance/healthPricing'
import { useHealthPlanQuery } from '@/api-sdk/fr/insurance/plans'
import { usePolicyContractQuery } from '@/api-sdk/fr/insurance/policies'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { findMaxChildAge } from '../../../../pricing/beneficiarySpecs'
import { useTmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { ErrorScreen } from '../../../claims/error-screen/ErrorScreen'
import { useFlowTitle } from '../AddBeneficiaryWrapper'
import { fromSavedForm } from '../steps'
import { usePolicyId } from '../useFamily'
import { IdentityForm } from './IdentityForm'

export default function IdentityScreen() {
  const title = useFlowTitle()
  const { type = 'partner' } = useTmpBeneficiary()
  const policyId = usePolicyId()
  // Also who has left since: a new partner's page mustn't begin with the former one.
  const family = listedSoFar(useBeneficiariesQuery(useCurrentUserId()).data)
  const inputs = useHealthPricingInputsQuery({ policyId }, undefined)
  const contract = usePolicyContractQuery(policyId)
  const plan = useHealthPlanQuery(contract.data?.currentPlanId, undefined)
  const saved = useAddBeneficiaryFormQuery(policyId, type, { refetchOnMount: 'always', saved: false })

  // The saved form is read once, before anything can be typed. When it fails, the member starts from nothing. From then on
  // the page stays, also when the contract comes late and its plan is only then asked for.
  const [start, setStart] = useState<{ draft: ReturnType<typeof fromSavedForm> }>()
  const isReady = saved.isFetchedAfterMount && !contract.isLoading && !plan.isLoading
  if (!start && isReady) setStart({ draft: fromSavedForm(saved.data, family) })

  if (!policyId) return <ErrorScreen />
  if (!start || !inputs.data) return <PendingPage queries={[inputs]} title={title} />
  const maxChildAge = findMaxChildAge(inputs.data)
  return (
    <IdentityForm
      type={type}
      draft={start.draft}
      isIndividual={contract.data?.contracteeType === 'individual'}
      maxEnrollmentAge={plan.data?.maxEnrollmentAge}
      childAgeLimit={maxChildAge >= 0 ? maxChildAge + 1 : undefined}
    />
  )
}
