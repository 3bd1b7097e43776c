import { forCurrentUser, mutation, orNull, query, search, url, wholeList, type Id } from '../../core'
import { buildHealthPlanQueryKey } from '../keys'
import { planShape, priceRuleShape, type Plan, type PriceRule } from '../records/contract'

export const useHealthPlanQuery = query((planId: Id, expands?: readonly string[]) => ({
  key: buildHealthPlanQueryKey(planId, expands),
  get: url<Plan>`/plans/${planId}`,
  expands,
  shape: planShape,
}))

export const useUserHealthPlanQuery = forCurrentUser(
  query((currentUserId: Id) => ({
    key: ['useUserHealthPlanQuery', { currentUserId }, 'healthPlanQuery'],
    get: url<{ id: number; currentPlan: Plan | null }>`/users/${currentUserId}`,
    expands: ['current_plan'],
    shape: { id: 'number', 'currentPlan?': planShape },
    pick: (user) => user.currentPlan,
    pickedShape: orNull(planShape),
  })),
)

const WHOLE_PLAN = ['health_coverage', 'price_rules', 'option_health_coverage']

export const useHealthPlanByBundleVersionQuery = query((bundleVersion: Id) => ({
  key: ['planByBundleVersion', { bundleVersion, expands: WHOLE_PLAN }],
  get: url<Plan>`/plans/by_bundle_version/${bundleVersion}`,
  expands: WHOLE_PLAN,
  shape: planShape,
}))

export const usePriceRulesByPlanQuery = query((planId: Id) => ({
  key: ['price_rules', { planId }],
  get: url<PriceRule[]>`/price_rules/by_plan/${planId}`,
  shape: wholeList(priceRuleShape),
}))

export const usePlanBaseAndOptionsComparisonQuery = query((bundleVersion: Id) => ({
  key: ['PlanBaseAndOptionsComparisonQuery', bundleVersion],
  get: url`/plans/comparison_base_and_options?plan_bundle_version=${bundleVersion}`,
}))

export const usePlansComparisonQuery = query((bundleVersions: Id[], fetchOptions?: boolean) => ({
  key: ['PlanComparisonQuery', bundleVersions, fetchOptions ?? false],
  get: search('/plans/comparison', {
    plan_bundle_version: bundleVersions,
    fetch_options: fetchOptions || null,
  }),
}))

// The plans that a company may offer.

export const useCompanyEligiblePlansQuery = query((companyId: Id) => ({
  key: ['plan', companyId],
  get: url<Plan[]>`/companies/${companyId}/eligible_plans`,
  shape: [planShape],
}))

export const usePlansForWhitelistingByCompanyQuery = query((companyId: Id, useCase: string) => ({
  key: ['plan', { companyId }],
  get: search(url<Plan[]>`/companies/${companyId}/plans_for_whitelisting`, { use_case: useCase }),
  shape: [planShape],
}))

export const useCreateWhitelistedPlanMutation = mutation({
  ifLost: 'again',
  send: ({ companyId, planId }: { companyId: Id; planId: Id }, { api }) =>
    api.post('/whitelisted_plans', { company_id: companyId, plan_id: planId }),
  refresh: 'all',
})

export const useCreateWhitelistedPlanFromPlanRoleMutation = mutation({
  ifLost: 'again',
  async send({ companyId, healthPlanRoleId }: { companyId: Id; healthPlanRoleId: Id }, { api }) {
    await api.post('/whitelisted_plans/whitelisted_plans_by_plan_role', {
      company_id: companyId,
      plan_role_id: healthPlanRoleId,
    })
  },
  refresh: 'all',
})
