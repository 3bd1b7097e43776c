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
