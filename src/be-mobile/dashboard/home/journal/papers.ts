import type { UserDocument } from '@/api-sdk/be/records/document'
import type { ReimbursementRequest } from '@/api-sdk/be/records/reimbursementRequest'
import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { documentStatusOf } from '../../../formats/statuses'
import { cameWith } from '../../documents/cameWith'

/** They come with the paper that asks for something, and its row stands for them. */
const ENCLOSED = [
  'prescription',
  'mutuality_document',
  'supporting_document',
  'medical_document',
  'medical_report',
  'medical_imagery',
  'dental_form',
]

const MONTH = 30

/** For a month after a paper was sent, its refusal stays on top of the journal, as does one without a readable day. */
const isRecent = ({ createdAt }: UserDocument, today: string) =>
  !createdAt || !(getNumberOfDaysBetweenDates(createdAt, today) > MONTH)

/**
 * Where a paper stands in the journal. Once it is processed, a care's row takes its place; but a refused one never becomes a
 * care, nor does a quote or a declared illness. Without a row, the member would go on waiting.
 */
export function placeOf(paper: UserDocument, blocked: ReimbursementRequest[] | undefined, today: string) {
  const status = documentStatusOf(paper)
  if (status === 'rejected') return isRecent(paper, today) ? 'actionRequired' : 'past'
  if (ENCLOSED.includes(paper.type)) return undefined
  if (status === 'examined') return 'past'
  // While the blocked requests aren't known, their papers would seem to need nothing.
  if (status !== 'in_progress' || !blocked) return undefined
  return blocked.some((request) => cameWith(paper, request)) ? undefined : 'now'
}
