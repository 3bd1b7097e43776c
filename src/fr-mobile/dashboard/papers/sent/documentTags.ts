import { DOCUMENT_STAGES, InsuranceDocumentCategory, type DocumentStage } from '@/api-sdk/fr/enums/documents'
import type { InsuranceDocumentGroup } from '@/api-sdk/fr/records/document'
import { translator } from '@/foundation/texts'
import type { FrT, FrTextKey } from '../../../typed'

/**
 * Orange asks the member for something, as it does of a claim. Green is a yes and red a no. The most pressing come first:
 * one document is enough to give its group the tag.
 */
const TAG_COLORS = {
  error: 'warning',
  resend: 'warning',
  inReview: 'lightgrey',
  received: 'lightgrey',
  refused: 'negative',
  notCovered: 'negative',
  notReimbursed: 'negative',
  estimated: 'positive',
  complete: 'positive',
} as const satisfies Record<DocumentStage, string>
const STAGES = Object.keys(TAG_COLORS) as DocumentStage[]

export interface DocumentTag {
  tagText?: string
  tagColor?: (typeof TAG_COLORS)[DocumentStage] | 'grey'
}

/** A document, or an upload that the server doesn't know yet. */
interface Tagged {
  status?: string
  displayableType?: InsuranceDocumentCategory | null
  isTerminal?: boolean
}

/** A status may be newer than the app, and a rejection must not pass for "processed". */
export function getDocumentStage({ status = '', displayableType, isTerminal }: Tagged) {
  if (isTerminal === undefined) return undefined
  const stage = (DOCUMENT_STAGES as Partial<Record<string, DocumentStage>>)[status]
  if (stage === 'inReview') return stage
  // Only the public scheme can process a care sheet.
  if (displayableType === InsuranceDocumentCategory.FeuilleDeSoins) return 'error'
  if (displayableType === InsuranceDocumentCategory.NonClaimsPrescription) return 'complete'
  return stage ?? (status.startsWith('rejected_') ? 'error' : isTerminal ? 'complete' : 'received')
}

const WITHOUT_ANSWER: readonly (DocumentStage | undefined)[] = [undefined, 'received', 'inReview', 'error']

const isRejected = ({ status }: Tagged) => !!status?.startsWith('rejected_')

/** Whatever the server still does with it, the member has our answer. */
export const isAnswered = (document: Tagged) =>
  isRejected(document) || !WITHOUT_ANSWER.includes(getDocumentStage(document))

/** Unless there is nothing to do about it. */
export const wasRefused = (document: Tagged) =>
  isRejected(document) && getDocumentStage(document) !== 'complete'

function toTag(stage: DocumentStage | undefined, t: FrT = translator<FrTextKey>()): DocumentTag {
  if (!stage) return { tagColor: 'grey' }
  // "Send again" would still stand there after the member has done so.
  const word = stage === 'resend' ? 'error' : stage
  return { tagText: t(`frShared:insuranceDocumentGroupStatus.${word}`), tagColor: TAG_COLORS[stage] }
}

export const getDocumentListItemTagInfo = (document: Tagged, t?: FrT) => toTag(getDocumentStage(document), t)

export function getDocumentsGroupDisplayInfo({ documents }: InsuranceDocumentGroup, t?: FrT) {
  const stage = STAGES.find((one) => documents.some((document) => getDocumentStage(document) === one))
  return {
    ...toTag(stage, t),
    status: stage ?? 'unknown',
    canDelete: documents.every((document) => document.canDelete),
  }
}
