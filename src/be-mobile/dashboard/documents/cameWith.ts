import type { UserDocument } from '@/api-sdk/be/records/document'
import type { ReimbursementRequest } from '@/api-sdk/be/records/reimbursementRequest'
import { getNumberOfDaysBetweenDates } from '@/foundation/dates'

/** Each has a form of its own. */
const OF_NO_CLAIM = ['severe_illness_declaration', 'medical_report']

/**
 * A claim doesn't name its papers: of two for one person on one day, each may belong to either. One that was archived keeps
 * only those in progress, which nobody checks until it is complete.
 */
export const cameWith = ({ type, status, userId, createdAt }: UserDocument, request: ReimbursementRequest) =>
  (!request.isArchived || status === 'in_progress') &&
  !OF_NO_CLAIM.includes(type) &&
  userId === request.beneficiaryId &&
  !!createdAt &&
  !!request.createdAt &&
  getNumberOfDaysBetweenDates(createdAt, request.createdAt) === 0
