export const AniJustificationStatus = {
  Valid: 'valid',
  Invalid: 'invalid',
  Unchecked: 'unchecked',
} as const
export type AniJustificationStatus = (typeof AniJustificationStatus)[keyof typeof AniJustificationStatus]

export const AniJustificationType = {
  LastPayslip: 'last_payslip',
  UnemploymentProof: 'unemployment_proof',
} as const
export type AniJustificationType = (typeof AniJustificationType)[keyof typeof AniJustificationType]

export const AniRejectionReason = {
  InvalidProofAttestation: 'invalid_proof_attestation',
  InvalidProofAttestationPeriodesInscription: 'invalid_proof_attestation_periodes_inscription',
  InvalidProofAvisSituation: 'invalid_proof_avis_situation',
  InvalidProofDeclarationSituationMensuelle: 'invalid_proof_declaration_situation_mensuelle',
  InvalidProofJustificationActualisation: 'invalid_proof_justification_actualisation',
  InvalidProofNotificationInscription: 'invalid_proof_notification_inscription',
  InvalidProofNotificationRepriseIndemnisation: 'invalid_proof_notification_reprise_indemnisation',
  InvalidTimePeriod: 'invalid_time_period',
  UnemploymentBenefitsMissingDays: 'unemployment_benefits_missing_days',
  Unreadable: 'unreadable',
} as const
export type AniRejectionReason = (typeof AniRejectionReason)[keyof typeof AniRejectionReason]

export const BlockReimbursementReason = {
  AniEntry: 'ani_entry',
  AniMissingJustifications: 'ani_missing_justifications',
} as const
export type BlockReimbursementReason =
  (typeof BlockReimbursementReason)[keyof typeof BlockReimbursementReason]
