import type { INSURANCE_DOCUMENT_DETAILED_STATUS_TO_LABEL } from './statusLabels'

/** A "pec" is a request to cover a hospital stay. */
export const InsuranceDocumentTypes = {
  Attestation: 'attestation',
  Claim: 'claim',
  Health: 'health',
  Pec: 'pec',
  Quote: 'quote',
} as const
export type InsuranceDocumentTypes = (typeof InsuranceDocumentTypes)[keyof typeof InsuranceDocumentTypes]

/** A document’s `displayableType`. */
export const InsuranceDocumentCategory = {
  CancelTeletransmissionRequest: 'cancel_teletransmission_request',
  Claim: 'claim',
  FeuilleDeSoins: 'feuille_de_soins',
  Invoice: 'invoice',
  MedicalCertificate: 'medical_certificate',
  MedicalImaging: 'medical_imaging',
  MedicalResults: 'medical_results',
  MutuelleDecompte: 'mutuelle_decompte',
  MutuelleNoCoverageAttestation: 'mutuelle_no_coverage_attestation',
  NonClaimsPrescription: 'non_claims_prescription',
  OtherHealth: 'other_health',
  Prescription: 'prescription',
  PrescriptionContactLenses: 'prescription_contact_lenses',
  PrescriptionGlasses: 'prescription_glasses',
  PrescriptionGlassesAndContactLenses: 'prescription_glasses_and_contact_lenses',
  PrescriptionPharmacy: 'prescription_pharmacy',
  Receipt: 'receipt',
  SsAttestation: 'ss_attestation',
  SsDecompte: 'ss_decompte',
  Unsupported: 'unsupported',
} as const
export type InsuranceDocumentCategory =
  (typeof InsuranceDocumentCategory)[keyof typeof InsuranceDocumentCategory]

export const INSURANCE_DOCUMENT_CATEGORIES_NOT_USED_FOR_REIMBURSEMENTS: readonly InsuranceDocumentCategory[] =
  [
    InsuranceDocumentCategory.CancelTeletransmissionRequest,
    InsuranceDocumentCategory.MedicalCertificate,
    InsuranceDocumentCategory.MedicalImaging,
    InsuranceDocumentCategory.MedicalResults,
    InsuranceDocumentCategory.MutuelleNoCoverageAttestation,
    InsuranceDocumentCategory.NonClaimsPrescription,
    InsuranceDocumentCategory.OtherHealth,
    InsuranceDocumentCategory.SsAttestation,
  ]

/** The statuses that the app tells apart. That of every rejection begins with "rejected_". */
export const InsuranceDocumentDetailedStatus = {
  DocumentReceived: 'document_received',
  DocumentUnderReview: 'document_under_review',
  RejectedIncomplete: 'rejected_incomplete',
  QuoteValidated: 'quote_validated',
  QuoteNotRefunded: 'quote_not_refunded',
} as const
export type InsuranceDocumentDetailedStatus =
  | keyof typeof INSURANCE_DOCUMENT_DETAILED_STATUS_TO_LABEL
  | typeof InsuranceDocumentDetailedStatus.QuoteNotRefunded

/**
 * How a paper with each status stands. Its tag, its place in the lists and the offer to send it again follow from this
 * table, so a new status needs no more than its line here.
 */
export const DOCUMENT_STAGES = {
  document_received: 'received',
  prescription_for_pending_kivo_clear_order: 'received',
  unknown_status: 'received',
  document_under_review: 'inReview',
  quote_under_review: 'inReview',
  owliance_waiting_for_processing: 'inReview',
  recently_internalised: 'inReview',
  extraction_under_review: 'inReview',
  matching_under_review: 'inReview',
  supporting_document_matching_under_review: 'inReview',
  consolidation_needs_review: 'inReview',
  coverage_computation_needs_review: 'inReview',
  payment_needs_review: 'inReview',
  payment_issue: 'inReview',
  stuck_after_parsing: 'inReview',
  stuck_after_extraction: 'inReview',
  stuck_after_consolidation: 'inReview',
  waiting_for_documents_processing: 'inReview',
  waiting_for_other_care_act: 'inReview',
  waiting_for_other_consolidation: 'inReview',
  missing_info_notification_held: 'inReview',
  under_review_for_fraud_investigation: 'inReview',
  care_in_the_future: 'inReview',
  quote_validated: 'estimated',
  // Settled. A claim tells of the money.
  health_document_processed: 'complete',
  owliance_process_complete: 'complete',
  supporting_document_matching_validated: 'complete',
  payment_in_process_at_the_bank: 'complete',
  refunded: 'complete',
  no_payment_needed_hors_parcours_de_soins: 'complete',
  no_payment_needed_refund_tp: 'complete',
  no_payment_needed_refund_100_percent_ss: 'complete',
  no_payment_needed_refund_by_ss_up_to_coverage: 'complete',
  // Kivo pays nothing.
  quote_not_refunded: 'notReimbursed',
  no_payment_needed_limit_reached: 'notReimbursed',
  no_payment_needed_outside_of_covered_dates: 'notReimbursed',
  no_payment_needed_care_date_is_too_old: 'notReimbursed',
  no_payment_needed_unknown_reason: 'notReimbursed',
  no_payment_needed_mixed_reasons: 'notReimbursed',
  no_payment_needed_not_covered: 'notCovered',
  fraud_confirmed: 'refused',
  // Nobody can read it whole: the member sends a new version.
  rejected_unreadable: 'resend',
  rejected_incomplete: 'resend',
  rejected_partial_document: 'resend',
  // The member has something else to do, which its page tells.
  waiting_for_information: 'error',
  rejected_generic: 'error',
  rejected_duplicate: 'error',
  rejected_unnecessary: 'error',
  rejected_not_supported: 'error',
  rejected_feuille_de_soins: 'error',
  rejected_prescription: 'error',
  rejected_beneficiary_not_covered: 'error',
  rejected_cares_received_abroad: 'error',
  rejected_indemnite_journalieres: 'error',
  rejected_arret_de_travail: 'error',
} as const satisfies Record<InsuranceDocumentDetailedStatus, string>
export type DocumentStage = (typeof DOCUMENT_STAGES)[InsuranceDocumentDetailedStatus]

export const DocumentGroupContext = {
  GlassesRenewal: 'glasses_renewal',
} as const
export type DocumentGroupContext = (typeof DocumentGroupContext)[keyof typeof DocumentGroupContext]

export const QuoteNotReimbursedReason = {
  NotReimbursedByKivoNorSecu: 'notReimbursedByKivoNorSecu',
  LimitReached: 'limitReached',
} as const
export type QuoteNotReimbursedReason =
  (typeof QuoteNotReimbursedReason)[keyof typeof QuoteNotReimbursedReason]

export const FileUploadCategory = {
  aniJustification: 'aniJustification',
  exemptionJustification: 'exemptionJustification',
  insuranceDocument: 'insuranceDocument',
  intercomAttachment: 'intercomAttachment',
  medicalChatAttachment: 'medicalChatAttachment',
} as const
export type FileUploadCategory = (typeof FileUploadCategory)[keyof typeof FileUploadCategory]
