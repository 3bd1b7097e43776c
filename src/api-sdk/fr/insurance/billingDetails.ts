/*
 * Merges three queries about one policy into a single summary of who pays. The direct billing
 * answer settles the side billed for beneficiaries, the option settings name the one billed for
 * options, and the leave settings tell whether unpaid leave is covered. The queries themselves are
 * handed back beside the summary, so a caller can follow their progress.
 */
import { useMemo } from 'react'
import type { Id } from '../../core'
import { BilledEntity } from '../enums/policies'
import { useDirectBillingSettingsQuery } from '../individual/directBilling'
import { useUnpaidLeaveSettingsFromPolicyQuery } from '../individual/unpaidLeave'
import { usePolicyOptionSettingsQuery } from './policies'

export interface BillingDetails {
  contractBillingDetails: { billingOfBeneficiary: BilledEntity; billingOfOptions: BilledEntity }
  policyBillingDetails: { billingOfBeneficiary: BilledEntity; isInUnpaidLeaveAndCovered: boolean }
}

/** Who is billed for an employee's family and options. The details are there once all `queries` have answered. */
export function useBillingDetails(policyId: Id | null | undefined) {
  const directBilling = useDirectBillingSettingsQuery(policyId)
  const options = usePolicyOptionSettingsQuery(policyId)
  const leave = useUnpaidLeaveSettingsFromPolicyQuery(policyId)

  // It depends on the three `data` values and not on the query objects, so a change of fetch state
  // alone doesn't build a new summary.
  const billingDetails = useMemo(() => {
    if (!directBilling.data || !options.data || !leave.data) return undefined
    // One flag fills both halves: when it is true, the contract and the policy details both name
    // the employee.
    const billingOfBeneficiary = directBilling.data.contractIsDirectBilling
      ? BilledEntity.Employee
      : BilledEntity.Company
    return {
      contractBillingDetails: { billingOfBeneficiary, billingOfOptions: options.data.contract.billedEntity },
      policyBillingDetails: { billingOfBeneficiary, isInUnpaidLeaveAndCovered: leave.data.isCovered },
    } satisfies BillingDetails
  }, [directBilling.data, options.data, leave.data])
  return { billingDetails, queries: [directBilling, options, leave] }
}
