import { useCurrentUserId } from '@/api-sdk/core'
import {
  useSimulateUnpaidLeaveContractCostQuery,
  useUnpaidLeaveSettingsFromPolicyQuery,
} from '@/api-sdk/fr/individual/unpaidLeave'
import { useBillingDetails } from '@/api-sdk/fr/insurance/billingDetails'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { useToday } from '@/foundation/today'
import { getPayers } from './payers'
import { policyIsAni } from './policyRules'

/** `data` is missing until all of it is known. */
export function usePayers(policy: Policy | null | undefined) {
  const userId = useCurrentUserId()
  const today = useToday()
  const isIndividual = policy?.contractType === 'individual'
  const employeePolicyId = isIndividual ? undefined : policy?.id
  const { billingDetails, queries } = useBillingDetails(employeePolicyId)
  // The end of the job ends the leave too.
  const hasLeave =
    Boolean(useUnpaidLeaveSettingsFromPolicyQuery(employeePolicyId).data?.employmentId) &&
    !policyIsAni(policy, today)
  const leave = useSimulateUnpaidLeaveContractCostQuery(hasLeave ? userId : null)

  const billing = isIndividual ? null : billingDetails
  const isKnown = policy && billing !== undefined && (!hasLeave || leave.data)
  return {
    data: isKnown ? getPayers({ policy, billing, leaveStart: leave.data?.startDate }, today) : undefined,
    queries: isIndividual ? [] : [...queries, leave],
  }
}
