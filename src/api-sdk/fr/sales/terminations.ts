// A company ends what it has subscribed to: only sales pages do it.
import { convertObjectKeysToSnakeCase, mutation, type Id } from '../../core'

export const TerminationReason = {
  TooExpensive: 'kivo_too_expensive',
  WantBetterCoverage: 'wants_better_coverage',
  NotSatisfied: 'disappointed_by_service',
  NoLivePolicies: 'company_no_live_policies',
  CompanyLiquidated: 'company_liquidated',
  InadequateBenefitOptions: 'inadequate_benefit_options',
  Other: 'other',
} as const
export type TerminationReason = (typeof TerminationReason)[keyof typeof TerminationReason]

const PRODUCT_RELATED: readonly unknown[] = [
  TerminationReason.TooExpensive,
  TerminationReason.WantBetterCoverage,
  TerminationReason.NotSatisfied,
]
export const isProductRelatedTerminationReason = (reason: TerminationReason | null | undefined) =>
  PRODUCT_RELATED.includes(reason)

/** What becomes of the employees' options. */
export const OptionUnsubscriptionStrategy = {
  WeMustTerminateOptions: 'we_must_terminate_options',
  WeShouldNotHaveAnyOptionToCancel: 'we_should_not_have_any_option_to_cancel',
  WeKeepOptions: 'we_keep_options',
  WeKeepOptionsButSoftenCommitmentDates: 'we_keep_options_but_soften_commitment_dates',
} as const
export type OptionUnsubscriptionStrategy =
  (typeof OptionUnsubscriptionStrategy)[keyof typeof OptionUnsubscriptionStrategy]

interface Termination {
  healthSubscriptionIds: Id[]
  prevoyanceSubscriptionIds: Id[]
  terminationType: string
  terminationDate: string
  terminationDetails?: string | null
  newInsurer?: string | null
}

export const useTerminateSubscriptionsMutation = mutation({
  ifLost: 'unknown',
  send: (termination: Termination, { api }) =>
    api.post('/subscriptions/terminate', convertObjectKeysToSnakeCase(termination)),
  refresh: 'all',
  waits: true,
})
