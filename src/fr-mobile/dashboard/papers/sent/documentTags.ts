import { DOCUMENT_STAGES, InsuranceDocumentCategory, type DocumentStage } from '@/api-sdk/fr/enums/documents'
import type { InsuranceDocumentGroup } from '@/api-sdk/fr/records/document'
import { translator } from '@/foundation/texts'
import type { FrT, FrTextKey } from '../../../typed'

const TAG_COLORS = {
  complete: 'positive',
  inReview: 'lightgrey',
  received: 'lightgrey',
  resend: 'negative',
  error: 'negative',
  notReimbursed: 'negative',
  notCovered: 'warning',
  refused: 'negative',
} as const satisfies Record<DocumentStage, string>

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
  return stage ?? (status.startsWith('rejected_') ? 'error' : isTerminal ? 'complete' : undefined)
}

/** Unless there is nothing to do about it. */
export const wasRefused = (document: Tagged) =>
  !!document.status?.startsWith('rejected_') && getDocumentStage(document) !== 'complete'

function toTag(stage: DocumentStage | undefined, t: FrT = translator<FrTextKey>()): DocumentTag {
  if (!stage) return { tagColor: 'grey' }
  // "Send again" would still stand there after the member has done so.
  const word = stage === 'resend' ? 'error' : stage
  return { tagText: t(`frShared:insuranceDocumentGroupStatus.${word}`), tagColor: TAG_COLORS[stage] }
}

export const getDocumentListItemTagInfo = (document: Tagged, t?: FrT) => toTag(getDocumentStage(document), t)

/** One document is enough to give its group these, the most pressing first. */
const PREVAILING_STAGES = ['error', 'resend', 'inReview', 'received', 'notReimbursed'] as const

export function getDocumentsGroupDisplayInfo({ documents }: InsuranceDocumentGroup, t?: FrT) {
  const stages = [...new Set(documents.map(getDocumentStage))]
  const stage = stages.length === 1 ? stages[0] : PREVAILING_STAGES.find((one) => stages.includes(one))
  return {
    ...toTag(stage, t),
    status: stage ?? 'unknown',
    canDelete: documents.every((document) => document.canDelete),
  }
}
