import { query, url, type Id } from '../../core/endpoints'
import type { PrevoyancePlan } from '../records/prevoyance'

export const usePrevoyancePlanQuery = query((prevoyancePlanId: Id) => ({
  key: ['prevoyancePlan', { prevoyancePlanId }],
  get: url<PrevoyancePlan>`/prevoyance_plans/${prevoyancePlanId}`,
  rule: 'fixed',
}))

export const useCheckPlansComplianceWith15RuleQuery = query(
  (healthPlanId: Id, healthParticipation: number | undefined, prevoyancePlanId: Id) => ({
    key: ['checkPlansComplianceWith15RuleQuery', { healthPlanId, healthParticipation, prevoyancePlanId }],
    get: url`/prevoyance_plans/${prevoyancePlanId}/${healthPlanId}/${healthParticipation}/check_plans_compliance_with_1_5_rule`,
    rule: 'fixed',
  }),
)
