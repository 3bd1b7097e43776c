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

/**
 * The unpaid leave of an employee who holds the policy. `startDate` stays absent if there is none. Whoever asks waits for
 * `useBillingDetails` too, which has no answer before the leave's settings are known.
 */
export function useLeave(policy: Policy | null | undefined) {
  const userId = useCurrentUserId()
  const today = useToday()
  const employeePolicyId = policy?.contractType === 'individual' ? undefined : policy?.id
  // The end of the job ends the leave too.
  const hasLeave =
    Boolean(useUnpaidLeaveSettingsFromPolicyQuery(employeePolicyId).data?.employmentId) &&
    !policyIsAni(policy, today)
  const query = useSimulateUnpaidLeaveContractCostQuery(hasLeave ? userId : null)
  return { query, isKnown: !hasLeave || query.data !== undefined, startDate: query.data?.startDate }
}

/** `data` is who pays today, and `payersOn` tells it of another day. Both give nothing until all of it is known. */
export function usePayers(policy: Policy | null | undefined) {
  const today = useToday()
  const isIndividual = policy?.contractType === 'individual'
  const { billingDetails, queries } = useBillingDetails(isIndividual ? undefined : policy?.id)
  const leave = useLeave(policy)

  const billing = isIndividual ? null : billingDetails
  const isKnown = policy && billing !== undefined && leave.isKnown
  const payersOn = (day: string) =>
    isKnown ? getPayers({ policy, billing, leaveStart: leave.startDate }, day) : undefined
  return {
    data: payersOn(today),
    payersOn,
    queries: isIndividual ? [] : [...queries, leave.query],
  }
}
