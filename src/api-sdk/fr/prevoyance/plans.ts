import { query, url, type Id } from '../../core/endpoints'
import { prevoyancePlanShape, type PrevoyancePlan } from '../records/prevoyance'

export const usePrevoyancePlanQuery = query((prevoyancePlanId: Id) => ({
  key: ['prevoyancePlan', { prevoyancePlanId }],
  get: url<PrevoyancePlan>`/prevoyance_plans/${prevoyancePlanId}`,
  shape: prevoyancePlanShape,
  rule: 'fixed',
}))

export const useCheckPlansComplianceWith15RuleQuery = query(
  (healthPlanId: Id, healthParticipation: number | undefined, prevoyancePlanId: Id) => ({
    key: ['checkPlansComplianceWith15RuleQuery', { healthPlanId, healthParticipation, prevoyancePlanId }],
    get: url`/prevoyance_plans/${prevoyancePlanId}/${healthPlanId}/${healthParticipation}/check_plans_compliance_with_1_5_rule`,
    rule: 'fixed',
  }),
)
