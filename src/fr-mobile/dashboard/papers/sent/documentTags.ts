import { differenceInHours } from 'date-fns/differenceInHours'
import { DOCUMENT_STAGES, InsuranceDocumentCategory, type DocumentStage } from '@/api-sdk/fr/enums/documents'
import type { InsuranceDocumentGroup } from '@/api-sdk/fr/records/document'
import { createDate, type DateValue } from '@/foundation/dates'
import { translator } from '@/foundation/texts'
import type { FrT, FrTextKey } from '../../../typed'

/** The most pressing come first: one document is enough to give its group the tag. */
const TAG_COLORS = {
  error: 'negative',
  resend: 'negative',
  inReview: 'lightgrey',
  received: 'lightgrey',
  refused: 'negative',
  notCovered: 'warning',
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
  /** Empty where nothing but the id of a request's paper is known. */
  createdAt?: DateValue
}

/** A document among others. */
export interface Sent extends Tagged {
  createdAt: DateValue
  documentGroupId?: number | null
  careEvents?: readonly { id: number }[]
}

/** A status may be newer than the app, and a rejection must not pass for "processed". */
export function getDocumentStage({ status = '', displayableType, isTerminal, createdAt }: Tagged) {
  if (isTerminal === undefined || createdAt === '') return undefined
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

/** These tell what a care has cost. The health fund answers a care sheet with its statement. */
const PROOFS = [/invoice|receipt/, /ss_decompte|feuille/]
const KINDS = [...PROOFS, /prescription/, /mutuelle_decompte/]
const kindOf = ({ displayableType }: Tagged) => KINDS.find((kind) => kind.test(displayableType ?? ''))
const isOneOf = (kinds: readonly RegExp[], document: Tagged) =>
  kinds.some((kind) => kind === kindOf(document))

/**
 * Papers of one request arrive together. What has come an hour after a refused one, to the request or to a claim that was
 * made from it, is taken for the new version, unless it is known to be of another kind.
 */
export function wasSentAgain(document: Sent, entries: readonly Sent[]) {
  if (!wasRefused(document)) return false
  const { documentGroupId, createdAt } = document
  const isOfRequest = (one: Sent) => !!documentGroupId && one.documentGroupId === documentGroupId
  const hasProof = entries.some((one) => isOfRequest(one) && !wasRefused(one) && isOneOf(PROOFS, one))
  // One without a kind may be the request's only proof, which only another proof replaces.
  const kind = kindOf(document)
  const possible = kind ? [kind] : hasProof ? KINDS : PROOFS
  const isOfOtherKind = (one: Sent) => !!kindOf(one) && !isOneOf(possible, one)
  const claimIds = entries
    .filter(isOfRequest)
    .flatMap(({ careEvents = [] }) => careEvents.map(({ id }) => id))
  return entries.some(
    (one) =>
      differenceInHours(createDate(one.createdAt), createDate(createdAt)) >= 1 &&
      !isOfOtherKind(one) &&
      (isOfRequest(one) || one.careEvents?.some(({ id }) => claimIds.includes(id))),
  )
}

function toTag(stage: DocumentStage | undefined, t: FrT = translator<FrTextKey>()): DocumentTag {
  if (!stage) return { tagColor: 'grey' }
  // "Send again" would still stand there after the member has done so.
  const word = stage === 'resend' ? 'error' : stage
  return { tagText: t(`frShared:insuranceDocumentGroupStatus.${word}`), tagColor: TAG_COLORS[stage] }
}

export const getDocumentListItemTagInfo = (document: Tagged, t?: FrT) => toTag(getDocumentStage(document), t)

export function getDocumentsGroupDisplayInfo({ documents }: InsuranceDocumentGroup, t?: FrT) {
  const stages = documents.filter((one) => !wasSentAgain(one, documents)).map(getDocumentStage)
  const stage = STAGES.find((one) => stages.includes(one))
  return {
    ...toTag(stage, t),
    status: stage ?? 'unknown',
    canDelete: documents.every((document) => document.canDelete),
  }
}
