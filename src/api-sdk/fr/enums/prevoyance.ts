export const PrevoyanceEventType = {
  WorkStoppage: 'work_stoppage',
  PermanentDisability: 'permanent_disability',
  Death: 'death',
} as const
export type PrevoyanceEventType = (typeof PrevoyanceEventType)[keyof typeof PrevoyanceEventType]

/** The statuses that the app tells apart; the server has more. */
export const PrevoyanceWorkStoppageStatus = {
  ActionNeededDocuments: 'action_needed_documents',
  ActionNeededIjss: 'action_needed_ijss',
  ActionNeededIjssAutomatedReceptionActive: 'action_needed_ijss_automated_reception_active',
  PayingActionNeededDocuments: 'paying_action_needed_documents',
  PayingActionNeededIjss: 'paying_action_needed_ijss',
  Refused: 'refused',
  RefusedCoverageOutsideCoveredPeriod: 'refused_coverage_outside_covered_period',
  RefusedDeductibleNotReached: 'refused_deductible_not_reached',
} as const
export type PrevoyanceWorkStoppageStatus =
  (typeof PrevoyanceWorkStoppageStatus)[keyof typeof PrevoyanceWorkStoppageStatus]

export const PrevoyanceDocumentType = {
  BeneficiaryClause: 'beneficiary_clause',
  DeathCertificate: 'death_certificate',
  DeathLumpSumBeneficiaries: 'death_lump_sum_beneficiaries',
  FuneralsInvoice: 'funerals_invoice',
  IdentityDocument: 'identity_document',
  IjssAttestation: 'ijss_attestation',
  InvalidityCertificate: 'invalidity_certificate',
  Kbis: 'kbis',
  MaintienDeSalaireProof: 'maintien_de_salaire_proof',
  MedicalDocument: 'medical_document',
  Payslip: 'payslip',
  ProofOfApprenticeship: 'proof_of_apprenticeship',
  ProofOfDependency: 'proof_of_dependency',
  ProofOfGuardianRelationship: 'proof_of_guardian_relationship',
  ProofOfNonCoverageBySecu: 'proof_of_non_coverage_by_secu',
  ProofOfProcuration: 'proof_of_procuration',
  ProofOfRelapse: 'proof_of_relapse',
  ProofOfRelationship: 'proof_of_relationship',
  ProofOfUnemploymentWithoutBenefits: 'proof_of_unemployment_without_benefits',
  Rib: 'rib',
  SecuInvalidityAnnuityAttestation: 'secu_invalidity_annuity_attestation',
  SecuInvalidityCertificate: 'secu_invalidity_certificate',
  StudentCertificate: 'student_certificate',
  SwornStatement: 'sworn_statement',
  TaxStatement: 'tax_statement',
  TherapeuticPartTimeSalary: 'therapeutic_part_time_salary',
  UnemploymentBenefitsAttestation: 'unemployment_benefits_attestation',
  Unknown: 'unknown',
  Unsupported: 'unsupported',
  WorkStoppageJustificationDocument: 'work_stoppage_justification_document',
} as const
export type PrevoyanceDocumentType = (typeof PrevoyanceDocumentType)[keyof typeof PrevoyanceDocumentType]

export const PrevoyanceDocumentTypeWithStatus = {
  IjssAttestationAutomatedReceptionActive: 'ijss_attestation_automated_reception_active',
} as const
export type PrevoyanceDocumentTypeWithStatus =
  (typeof PrevoyanceDocumentTypeWithStatus)[keyof typeof PrevoyanceDocumentTypeWithStatus]

export const PrevoyanceDocumentValidationStatus = {
  Pending: 'pending',
} as const
export type PrevoyanceDocumentValidationStatus =
  (typeof PrevoyanceDocumentValidationStatus)[keyof typeof PrevoyanceDocumentValidationStatus]
