// During a leave without salary, an employee stays covered by paying for it through a contract of its own.
import { mutation, query, url, type Id } from '../../core'

interface PolicySettings {
  /** The policy goes on at the member's own expense: the company pays nothing. */
  isCovered: boolean
  /** Absent when the member has no unpaid leave. */
  employmentId?: number | null
}

export const useUnpaidLeaveSettingsFromPolicyQuery = query((policyId: Id) => ({
  key: ['useUnpaidLeaveSettingsFromPolicyQuery', { policyId }],
  get: url<PolicySettings>`/policies/${policyId}/unpaid_leave_settings`,
  shape: { isCovered: 'boolean', 'employmentId?': 'number' },
}))

interface EmploymentSettings {
  unpaidLeaveId: number
  /** Signed once its mandate is. It has a policy once the leave is attached to one. */
  unpaidLeaveContract?: { id: number; isSigned: boolean; policyId?: number | null } | null
}

export const useUnpaidLeaveSettingsFromEmploymentQuery = query((employmentId: Id) => ({
  key: ['useUnpaidLeaveSettingsFromEmploymentQuery', { employmentId }],
  get: url<EmploymentSettings>`/employments/${employmentId}/unpaid_leave_settings`,
  shape: {
    unpaidLeaveId: 'number',
    'unpaidLeaveContract?': { id: 'number', isSigned: 'boolean', 'policyId?': 'number' },
  },
}))

/** Resolves to the new contract's id. A leave has one, which the employment's settings tell. */
export const useCreatePolicyUnpaidLeaveContractMutation = mutation({
  ifLost: 'callerAsks',
  async send({ unpaidLeaveId }: { unpaidLeaveId: Id }, { api }) {
    const path = url<{ id: number }>`/policy_unpaid_leave_contracts`
    return (await api.post(path, { unpaid_leave_id: unpaidLeaveId })).id
  },
  refresh: 'all',
})

interface SimulatedCost {
  /** The first day of the leave. */
  startDate: string
  /** For everybody on the policy. */
  monthlyCostInCents: number
}

export const useSimulateUnpaidLeaveContractCostQuery = query((userId: Id) => ({
  key: ['useSimulateUnpaidLeaveContractCostQuery', { userId }],
  get: url<SimulatedCost>`/users/${userId}/simulate_unpaid_leave_contract_costs`,
  shape: { startDate: 'string', monthlyCostInCents: 'number' },
  rule: 'fixed',
  // The member agrees to this price, so it is never one from an earlier visit.
  saved: false,
}))
