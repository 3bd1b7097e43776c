import type { DependentPricing } from '@/api-sdk/es/contract'
import type { DependentKind } from '@/api-sdk/es/family'
import { computeEmployeeContribution } from '@/shared/common-mobile/family/contribution'

const SHARES = {
  primary: 'participation',
  partner: 'dependentParticipation',
  child: 'childrenParticipation',
} as const

/** What the employee pays a month for one person, in cents. Nothing when the contract has no price for them. */
export function computeDependentContribution(kind: DependentKind, pricing: DependentPricing) {
  if (typeof pricing.price !== 'number' || !(kind in SHARES)) return undefined
  return computeEmployeeContribution(pricing.price, pricing[SHARES[kind]] ?? 0)
}
