import { InsuranceDocumentCategory, type InsuranceDocumentDetailedStatus } from '@/api-sdk/fr/enums/documents'
import type { InsuranceDocumentGroup } from '@/api-sdk/fr/records/document'
import { translator } from '@/foundation/texts'
import type { FrT, FrTextKey } from '../../../typed'

const TAG_COLORS = {
  complete: 'positive',
  inReview: 'lightgrey',
  received: 'lightgrey',
  error: 'negative',
  notCovered: 'warning',
  refused: 'negative',
} as const
type TagKind = keyof typeof TAG_COLORS

export interface DocumentTag {
  tagText?: string
  tagColor?: (typeof TAG_COLORS)[TagKind] | 'grey'
}

const STATUSES: Record<TagKind, readonly InsuranceDocumentDetailedStatus[]> = {
  inReview: [
    'document_under_review',
    'quote_under_review',
    'owliance_waiting_for_processing',
    'recently_internalised',
    'extraction_under_review',
    'matching_under_review',
    'supporting_document_matching_under_review',
    'consolidation_needs_review',
    'coverage_computation_needs_review',
    'payment_needs_review',
    'payment_issue',
    'stuck_after_parsing',
    'stuck_after_extraction',
    'stuck_after_consolidation',
    'waiting_for_documents_processing',
    'waiting_for_other_care_act',
    'waiting_for_other_consolidation',
    'missing_info_notification_held',
    'under_review_for_fraud_investigation',
  ],
  received: ['document_received', 'health_document_processed'],
  complete: [
    'supporting_document_matching_validated',
    'owliance_process_complete',
    'quote_validated',
    'refunded',
    'no_payment_needed_hors_parcours_de_soins',
    'no_payment_needed_refund_tp',
    'no_payment_needed_refund_100_percent_ss',
    'no_payment_needed_refund_by_ss_up_to_coverage',
  ],
  notCovered: ['no_payment_needed_not_covered'],
  error: [
    'no_payment_needed_limit_reached',
    'no_payment_needed_outside_of_covered_dates',
    'no_payment_needed_care_date_is_too_old',
    'no_payment_needed_unknown_reason',
    'no_payment_needed_mixed_reasons',
    'waiting_for_information',
  ],
  refused: ['fraud_confirmed'],
}

const kindByStatus = new Map<string, TagKind>(
  Object.entries(STATUSES).flatMap(([kind, statuses]) => statuses.map((status) => [status, kind as TagKind])),
)

/** A rejection may have a reason that is newer than the app, and must not pass for "processed". */
const kindOf = (status = '') => (status.startsWith('rejected_') ? 'error' : kindByStatus.get(status))

/** A document, or an upload that the server doesn't know yet. */
interface Tagged {
  status?: string
  displayableType?: InsuranceDocumentCategory | null
  isTerminal?: boolean
}

function getTagKind({ status, displayableType, isTerminal }: Tagged, hideCompleteTag = false) {
  if (isTerminal === undefined) return undefined
  const kind = kindOf(status)
  if (kind === 'inReview') return kind
  // Only the public scheme can process a care sheet.
  if (displayableType === InsuranceDocumentCategory.FeuilleDeSoins) return 'error'
  if (displayableType === InsuranceDocumentCategory.NonClaimsPrescription) return 'complete'
  if (kind && kind !== 'complete') return kind
  return (kind || isTerminal) && !hideCompleteTag ? 'complete' : undefined
}

const toTag = (kind: TagKind | undefined, t: FrT = translator<FrTextKey>()): DocumentTag =>
  kind
    ? { tagText: t(`frShared:insuranceDocumentGroupStatus.${kind}`), tagColor: TAG_COLORS[kind] }
    : { tagColor: 'grey' }

export function getDocumentListItemTagInfo(
  document: Tagged | null | undefined,
  hideCompleteTag = false,
  t: FrT = translator<FrTextKey>(),
): DocumentTag | undefined {
  if (!document) return undefined
  const kind = getTagKind(document, hideCompleteTag)
  const tag = toTag(kind, t)
  // Settled without a payment: the member has nothing to check.
  const isSettled = kind === 'error' && document.status?.startsWith('no_payment_needed')
  return isSettled ? { ...tag, tagText: t('frShared:insuranceDocumentGroupStatus.notReimbursed') } : tag
}

/** One document is enough to give its group these, the most pressing first. */
const PREVAILING_KINDS = ['error', 'inReview', 'received'] as const

export function getDocumentsGroupDisplayInfo(group: InsuranceDocumentGroup | null | undefined, t?: FrT) {
  if (!group) return undefined
  const kinds = new Set(group.documents.map((document) => getTagKind(document)))
  const isComplete = kinds.size === 1 && kinds.has('complete')
  const kind = isComplete ? 'complete' : PREVAILING_KINDS.find((one) => kinds.has(one))
  return {
    ...toTag(kind, t),
    status: kind ?? 'unknown',
    /** Also where another of its papers was refused. */
    isWaiting: kinds.has('inReview') || kinds.has('received'),
    canDelete: group.documents.every((document) => document.canDelete),
  }
}
