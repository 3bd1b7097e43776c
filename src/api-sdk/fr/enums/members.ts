export const UserStateType = {
  Employee: 'employee',
  Exempted: 'exempted',
  Invited: 'invited',
  InvitedRetiree: 'invited_retiree',
  Individual: 'individual',
  PendingIndividual: 'pending_individual',
  Beneficiary: 'beneficiary',
  NotInsuredUnpaidLeave: 'not_insured_unpaid_leave',
} as const
export type UserStateType = (typeof UserStateType)[keyof typeof UserStateType]

/** A person’s place on a policy: the `type` of a beneficiary. */
export const EnrollmentType = {
  Primary: 'primary',
  Partner: 'partner',
  Child: 'child',
} as const
export type EnrollmentType = (typeof EnrollmentType)[keyof typeof EnrollmentType]

/** The link over which the public scheme sends us one person’s statements. */
export const TeletransmissionStatus = {
  Pending: 'pending',
  Active: 'active',
  Overlapping: 'overlapping',
  UnknownBeneficiary: 'unknown_beneficiary',
  NoTeletransmission: 'no_teletransmission',
  WrongDetail: 'wrong_detail',
  WrongReferent: 'wrong_referent',
  Cmu: 'CMU',
  Transposing: 'transposing',
  Acs: 'ACS',
  Error: 'error',
} as const
export type TeletransmissionStatus = (typeof TeletransmissionStatus)[keyof typeof TeletransmissionStatus]

/** Kivo is the second insurer ("surco"), or seems to be. */
export const SurcomplementairePeriodType = {
  Surcomplementaire: 'surcomplementaire',
  Suspicion: 'suspicion',
} as const
export type SurcomplementairePeriodType =
  (typeof SurcomplementairePeriodType)[keyof typeof SurcomplementairePeriodType]

export const NotificationType = {
  ExemptionJustification: 'exemption_justification',
  SurcoDeclaration: 'surco_declaration',
  UploadPrescription: 'upload_prescription',
  TpCardStatus: 'tp_card_status',
  EmployeeWithoutSsn: 'employee_without_ssn',
} as const
export type NotificationType = (typeof NotificationType)[keyof typeof NotificationType]

export const NPS_SEGMENT_TYPES = {
  beneficiaries: 'beneficiaries',
} as const
export type NpsSegmentType = (typeof NPS_SEGMENT_TYPES)[keyof typeof NPS_SEGMENT_TYPES]

export const IdCheckStatus = {
  NotRequested: 'not_requested',
  Pending: 'pending',
  Completed: 'completed',
} as const
export type IdCheckStatus = (typeof IdCheckStatus)[keyof typeof IdCheckStatus]
