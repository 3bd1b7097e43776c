import { useCurrentUserId } from '@/api-sdk/core'
import {
  useSimulateUnpaidLeaveContractCostQuery,
  useUnpaidLeaveSettingsFromPolicyQuery,
} from '@/api-sdk/fr/individual/unpaidLeave'
import { useBillingDetails } from '@/api-sdk/fr/insurance/billingDetails'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { useToday } from '@/foundation/today'
import { getPayers, isLeaveOpen } from './payers'

/** `data` is missing until all of it is known. */
export function usePayers(policy: Policy | null | undefined) {
  const userId = useCurrentUserId()
  const today = useToday()
  const isIndividual = policy?.contractType === 'individual'
  const employeePolicyId = isIndividual ? undefined : policy?.id
  const { billingDetails, queries } = useBillingDetails(employeePolicyId)
  const isOpen = isLeaveOpen(policy, useUnpaidLeaveSettingsFromPolicyQuery(employeePolicyId).data, today)
  const leave = useSimulateUnpaidLeaveContractCostQuery(isOpen ? userId : null)

  const billing = isIndividual ? null : billingDetails
  const isKnown = policy && billing !== undefined && (!isOpen || leave.data)
  return {
    data: isKnown ? getPayers({ policy, billing, openLeaveStart: leave.data?.startDate }, today) : undefined,
    queries: isIndividual ? [] : [...queries, leave],
  }
}
