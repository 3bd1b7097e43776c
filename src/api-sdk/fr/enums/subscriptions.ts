/** What a company subscribes to. */
export const SubscriptionType = {
  Health: 'health_insurance',
  Prevoyance: 'prevoyance',
  Mind: 'mind',
} as const
export type SubscriptionType = (typeof SubscriptionType)[keyof typeof SubscriptionType]

/** Where a change to a subscription begins. */
export const AmendmentFlowChannel = {
  SelfServe: 'self_serve',
  AlternativeRenewal: 'alternative_renewal',
  TerminationTooExpensive: 'termination_too_expensive',
  TerminationBetterCoverage: 'termination_better_coverage',
} as const
export type AmendmentFlowChannel = (typeof AmendmentFlowChannel)[keyof typeof AmendmentFlowChannel]
