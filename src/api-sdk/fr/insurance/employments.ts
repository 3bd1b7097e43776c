import { mutation, url, type Id } from '../../core'

/** Resolves to the id of the policy that the leave is attached to, which the leave's settings name afterwards. */
export const useAffiliateEmployeeInUnpaidLeaveToHealthCoverageMutation = mutation({
  ifLost: 'callerAsks',
  async send({ unpaidLeaveId }: { unpaidLeaveId: Id }, { api }) {
    const path = url<{ policyId: number }>`/unpaid_leaves/${unpaidLeaveId}/affiliate_to_health_coverage`
    return (await api.post(path)).policyId
  },
})
