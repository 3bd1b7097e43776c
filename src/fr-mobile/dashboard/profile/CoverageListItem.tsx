import { useCurrentUserId } from '@/api-sdk/core'
import { useHealthPlanQuery } from '@/api-sdk/fr/insurance/plans'
import { usePolicyContractQuery } from '@/api-sdk/fr/insurance/policies'
import type { Policy } from '@/api-sdk/fr/records/policy'
import type { UserState } from '@/api-sdk/fr/records/user'
import { useHealthPlanPolicy } from '../../policy/policyOptions'
import { useInsuredState } from '../../policy/useInsuredState'
import { useOpen, useT } from '../../typed'
import { LeaveRow } from '../leaving/unpaid-leave/LeaveRow'
import { ProfileRow } from './ProfileRow'

/** A relative's cover runs through a company when it names one. */
function getCoverageRoute({ type, companyDisplayName }: UserState) {
  if (type === 'beneficiary')
    return companyDisplayName ? 'EmployeeBeneficiaryCoverage' : 'IndividualBeneficiaryCoverage'
  if (type === 'employee') return 'EmployeeCoverage'
  return type === 'individual' ? 'IndividualCoverage' : undefined
}

/** Leads to what the cover costs, as long as it lasts. */
export function CoverageListItem({ policy }: { policy: Policy }) {
  const t = useT()
  const open = useOpen()
  const userId = useCurrentUserId()
  const state = useInsuredState(userId).data
  const optionNumber = useHealthPlanPolicy(userId).healthPlanOption
  const contract = usePolicyContractQuery(policy.id)
  const plan = useHealthPlanQuery(contract.data?.currentPlanId, undefined).data
  const route = state && !state.isEnded && getCoverageRoute(state)
  // A cover that has stopped with an unpaid leave comes back with the mandate.
  if (!route) return <LeaveRow policy={policy} />

  const planName = plan?.displayName ?? policy.companyDisplayName
  return (
    <ProfileRow
      icon="UmbrellaHeart"
      title={t('app:userProfileTabScreen.body.listItem.coverage.title')}
      subtitle={
        plan && optionNumber
          ? t('app:userProfileTabScreen.body.listItem.coverage.withOption', { planName, optionNumber })
          : planName
      }
      onPress={open(route)}
    />
  )
}
