import type { CARE_ACT_STATUS_TO_LABEL } from './statusLabels'

export type CareEventStatus = keyof typeof CARE_ACT_STATUS_TO_LABEL

/** Written into a cached claim after the member has acted, until the server says more. */
export const CARE_EVENTS_IN_PROGRESS_UNKNOWN_STATUS = 'unknown_status'
/** A paper is missing, and the member has been told. Claims and their acts share it. */
export const CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS = 'missing_info_notification_sent'
/** A paper is missing, but may still come by itself. */
export const CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_NOTIF_HELD = 'missing_info_notification_held'
export const CARE_ACT_STATUS_NOT_PROVEN_LEGIT = 'missing_document_to_prove_legit'

/**
 * What each status means for a claim's money. Every row, heading, bar, list and alert follows from this table, so a
 * new status needs no more than its line here.
 */
export const CLAIM_STAGES = {
  // Kivo's share is worked out, and paid if there is any.
  refunded: 'paid',
  payment_in_process_at_the_bank: 'paid',
  reimbursement_under_zero_for_user: 'paid',
  no_refund: 'paid',
  no_kivo_refund_tp: 'paid',
  no_kivo_refund_livi: 'paid',
  no_kivo_refund_100_percent_ss: 'paid',
  no_kivo_refund_not_covered: 'paid',
  no_kivo_refund_outside_of_covered_dates: 'paid',
  no_kivo_refund_care_date_is_too_old: 'paid',
  no_kivo_refund_already_refunded_by_ss_up_to_coverage: 'paid',
  no_kivo_refund_limit_reached: 'paid',
  no_kivo_refund_hors_parcours_de_soins: 'paid',
  no_kivo_refund_covered_by_overpayment: 'paid',
  // Kivo pays nothing, or no more than it has.
  cancelled: 'cancelled',
  member_said_no_payment: 'closed',
  // The share is known, and something holds it back.
  missing_iban_for_user: 'iban',
  blocked_iban_for_user: 'iban',
  benefits_suspended_for_contract: 'suspended',
  benefits_suspended_for_direct_billing_contract: 'unpaidPremiums',
  reimbursement_blocked_for_user: 'blocked',
  care_in_the_future: 'careToCome',
  pending_pec: 'hospital',
  acknowledged_pec: 'hospital',
  payment_needs_review: 'checkedPayment',
  stuck_on_payment: 'checkedPayment',
  // The share isn't known yet.
  missing_info_notification_sent: 'missing',
  missing_info_notification_held: 'awaited',
  waiting_for_documents_processing: 'reading',
  unknown_status: 'computing',
  linked_care_acts_are_missing_info: 'linked',
  waiting_for_linked_care_acts: 'computing',
  consolidation_needs_review: 'computing',
  stuck_after_consolidation: 'computing',
  coverage_computation_needs_review: 'computing',
  stuck_after_coverage_computation: 'computing',
  // It is doubted that the care took place.
  missing_document_to_prove_legit: 'unproven',
  under_review_for_fraud_investigation: 'inReview',
  fraud_confirmed: 'refused',
} as const satisfies Record<CareEventStatus, string>
export type StatusStage = (typeof CLAIM_STAGES)[CareEventStatus]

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
