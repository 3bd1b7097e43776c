import type { FieldShapes } from '../../core/shape'

export const INSURANCE_DOCUMENT_TYPES = [
  'generic_invoice',
  'hospitalization_invoice',
  'mutuality_listing',
  'bvac',
  'supporting_document',
] as const

export const MEDICAL_DOCUMENT_TYPES = [
  'medical_document',
  'prescription',
  'medical_report',
  'severe_illness_declaration',
  'dental_treatment_plan',
  'dental_form',
  'medical_imagery',
  'detailed_quote',
] as const

/** The server keeps medical documents apart from the others, under paths of their own. */
export const isMedicalDocument = (type: string | null | undefined) =>
  MEDICAL_DOCUMENT_TYPES.some((medical) => medical === type)

/** Those that we know of: the server has others. */
export type DocumentStatus = 'in_progress' | 'processed' | 'rejected'

/** A paper that the family has sent. */
export interface UserDocument {
  id: number
  /** The person whom it concerns. */
  userId: number | null
  /** One of the two lists above, or "claim", "mutuality_document", "other". */
  type: string
  subType: string | null
  /** Its number within the policy: the one that members see. */
  policyScopedNumber: number | null
  /** A `DocumentStatus`, or a newer one. */
  status: string
  createdAt: string | null
  rejectionContent: string | null
  contentType: string | null
}

export const userDocumentShape: FieldShapes<UserDocument> = {
  id: 'number',
  'userId?': 'number',
  type: 'string',
  'subType?': 'string',
  'policyScopedNumber?': 'number',
  status: 'string',
  'createdAt?': 'string',
  'rejectionContent?': 'string',
  'contentType?': 'string',
}
