import type { CARE_ACT_STATUS_TO_LABEL } from './statusLabels'

export type CareEventStatus = keyof typeof CARE_ACT_STATUS_TO_LABEL

/** Written into a cached claim after the member has acted, until the server says more. */
export const CARE_EVENTS_IN_PROGRESS_UNKNOWN_STATUS = 'unknown_status'
/** A paper is missing, and the member has been told. Claims and their acts share it. */
export const CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS = 'missing_info_notification_sent'
/** A paper is missing, but may still come by itself. */
export const CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_NOTIF_HELD = 'missing_info_notification_held'
export const CARE_ACT_STATUS_NOT_PROVEN_LEGIT = 'missing_document_to_prove_legit'

/** What Kivo will pay isn't known yet. */
export const CARE_EVENTS_IN_PROGRESS_STATUSES: readonly CareEventStatus[] = [
  CARE_EVENTS_IN_PROGRESS_UNKNOWN_STATUS,
  CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS,
  CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_NOTIF_HELD,
  'linked_care_acts_are_missing_info',
  'waiting_for_documents_processing',
  'waiting_for_linked_care_acts',
  'consolidation_needs_review',
  'stuck_after_consolidation',
  'coverage_computation_needs_review',
  'stuck_after_coverage_computation',
]

/** The amount is known, and isn't paid yet. */
export const CARE_EVENTS_PENDING_STATUSES: readonly CareEventStatus[] = [
  'payment_in_process_at_the_bank',
  'payment_needs_review',
  'stuck_on_payment',
  'reimbursement_blocked_for_user',
  'benefits_suspended_for_contract',
  'benefits_suspended_for_direct_billing_contract',
  'missing_iban_for_user',
  'blocked_iban_for_user',
  'care_in_the_future',
  'pending_pec',
  'acknowledged_pec',
]

export const CARE_EVENTS_IN_REVIEW_STATUSES: readonly CareEventStatus[] = [
  'under_review_for_fraud_investigation',
]
export const CARE_EVENTS_CONFIRMED_AS_FRAUD_STATUSES: readonly CareEventStatus[] = ['fraud_confirmed']

export const CARE_EVENTS_MISSING_INFO = {
  health_professional_invoice: 'health_professional_invoice',
  invoice_and_prescription_or_decompte: 'invoice_and_prescription_or_decompte',
  invoice_or_decompte: 'invoice_or_decompte',
  pending_pec: 'pending_pec',
  prescription: 'prescription',
  secu_decompte: 'secu_decompte',
  surco_mutuelle_decompte: 'surco_mutuelle_decompte',
  surco_suspicion: 'surco_suspicion',
  tp_partiel_auto_refund: 'tp_partiel_auto_refund',
  tp_partiel_requires_proof: 'tp_partiel_requires_proof',
  unpaid_pec: 'unpaid_pec',
} as const
export type MissingInfo = (typeof CARE_EVENTS_MISSING_INFO)[keyof typeof CARE_EVENTS_MISSING_INFO]

export const OutOfPocketReason = {
  AboveGuarantees: 'above_guarantees',
  NotCovered: 'not_covered',
  OutOfPds: 'out_of_pds',
  UnjustifiedExcessFees: 'unjustified_excess_fees',
} as const
export type OutOfPocketReason = (typeof OutOfPocketReason)[keyof typeof OutOfPocketReason]

export const OutOfPocketDetailedReason = {
  LimitReached: 'limit_reached',
  NotCoveredDrugs: 'not_covered_drugs',
} as const
export type OutOfPocketDetailedReason =
  (typeof OutOfPocketDetailedReason)[keyof typeof OutOfPocketDetailedReason]
