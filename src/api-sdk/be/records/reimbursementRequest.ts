import { orElse, orFalse, type FieldShapes } from '../../core/shape'

/** A claim comes after a care, a quote before it. */
export const RequestType = { Claim: 'claim', Quote: 'quote' } as const
export type RequestType = (typeof RequestType)[keyof typeof RequestType]

export interface ReimbursementRequest {
  id: number
  /** Who sent it. */
  userId: number
  /** The user id of the person who got the care. */
  beneficiaryId: number | null
  beneficiaryFirstName: string | null
  requestType: RequestType
  isArchived: boolean
  createdAt: string | null
}

export const reimbursementRequestShape: FieldShapes<ReimbursementRequest> = {
  id: 'number',
  userId: 'number',
  'beneficiaryId?': 'number',
  'beneficiaryFirstName?': 'string',
  requestType: orElse('string', RequestType.Claim),
  isArchived: orFalse,
  'createdAt?': 'string',
}
