// A member's own health contract, taken out and changed without a company: only members' web pages do it. They have it
// signed by company/signedDocuments.ts. The app reads and ends it (individual/healthContract.ts).
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id, type Tools } from '../../core'
import { createHealthContract } from '../createHealthContract'
import { useHealthContractQuery } from '../individual/healthContract'
import { QueryKeyTag } from '../keys'
import { planShape, type Contract, type Plan } from '../records/contract'
import { keepCopy } from '../store/keepCopy'
import { healthPlanSyncAction } from '../store/memberResources'
import { individualContractSyncAction, individualPriceRulesSyncAction } from '../store/resources'

/** With its prices by age. */
export const useHealthPlanQuery = query((userId: Id) => ({
  key: [QueryKeyTag.IndividualApi, { userId }, 'healthPlan'],
  get: url<{ currentPlan?: Plan | null }>`/users/${userId}`,
  expands: ['current_plan', 'current_plan.price_rules'],
  shape: { 'currentPlan?': planShape },
  pick: ({ currentPlan }) => currentPlan,
  saved: false,
}))

const contracteeOf = (userId: Id) => url<{ currentContract?: Contract | null }>`/users/${userId}`

function keepContract(contract: Contract, { dispatch }: Tools) {
  dispatch(individualContractSyncAction(convertObjectKeysToSnakeCase(contract)))
}

async function keepPlan({ currentPlanId }: Contract, { api, dispatch }: Tools) {
  const plan = await api.get(url<Plan>`/plans/${currentPlanId}`, ['price_rules'])
  dispatch(healthPlanSyncAction(convertObjectKeysToSnakeCase(plan)))
  dispatch(individualPriceRulesSyncAction(convertObjectKeysToSnakeCase(plan.priceRules ?? [])))
}

// The tags don't reach the contract's own key.
const refresh = () => [
  [QueryKeyTag.IndividualApi],
  [QueryKeyTag.InsuranceApi],
  useHealthContractQuery.getKey('').slice(0, 1),
]

/** Resolves to the contract's id. */
export const useCreateHealthContractMutation = mutation({
  ifLost: 'settled',
  send: (terms: { userId: Id; startDate: string }, tools) =>
    createHealthContract(terms, tools, {
      readContract: async ({ api }) =>
        (await api.get(contracteeOf(terms.userId), ['current_contract'])).currentContract,
      hasTerms: ({ startDate }) => startDate === terms.startDate,
      keepContract,
      keepPlan,
    }),
  refresh,
})

/** Resolves to the contract's id. */
export const useUpdateHealthContractMutation = mutation({
  ifLost: 'again',
  async send({ id, startDate }: { id: Id; startDate: string }, tools) {
    const contract = await tools.api.patch(url<Contract>`/contracts/${id}`, { start_date: startDate })
    keepContract(contract, tools)
    await keepCopy(keepPlan(contract, tools))
    return contract.id
  },
  refresh,
})

/** Somebody who was about to be covered alone, and no longer wants to. */
export const useCancelPendingIndividualState = mutation({
  ifLost: 'again',
  send: ({ userId }: { userId: Id }, { api }) =>
    api.patch(url`/users/${userId}/member_cancel_pending_individual`),
  refresh: 'all',
})

/** The contract that covers a member during a leave without salary. The server says what may change. */
export const useUpdatePolicyUnpaidLeaveContractMutation = mutation({
  ifLost: 'again',
  send: (
    { policyUnpaidLeaveContractId, ...fields }: { policyUnpaidLeaveContractId: Id; [field: string]: unknown },
    { api },
  ) =>
    api.patch(
      url`/policy_unpaid_leave_contracts/${policyUnpaidLeaveContractId}`,
      convertObjectKeysToSnakeCase(fields),
    ),
  refresh: 'all',
})
