import type { DependentPricing } from '@/api-sdk/es/contract'
import type { DependentKind } from '@/api-sdk/es/family'
import { computeDependentContribution } from '@/es-mobile/member/contribution'

/** What the employee pays a month for all of them, in cents. */
export const computeDependentsContribution = (
  dependents: { type: DependentKind }[],
  pricing: DependentPricing,
) => dependents.reduce((sum, { type }) => sum + (computeDependentContribution(type, pricing) ?? 0), 0)
