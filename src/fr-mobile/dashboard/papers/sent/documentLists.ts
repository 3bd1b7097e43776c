import { convertObjectKeysToCamelCase } from '@/api-sdk/core'
import {
  INSURANCE_DOCUMENT_CATEGORIES_NOT_USED_FOR_REIMBURSEMENTS,
  InsuranceDocumentTypes,
  type InsuranceDocumentCategory,
  type InsuranceDocumentDetailedStatus,
} from '@/api-sdk/fr/enums/documents'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type {
  InsuranceDocumentGroup,
  InsuranceDocumentPublic,
  QuoteResultGroup,
} from '@/api-sdk/fr/records/document'
import type { PecRequest } from '@/api-sdk/fr/records/policy'
import { datetimeFromString, newestFirst, type DateValue } from '@/foundation/dates'
import { Logger } from '@/foundation/logger'
import { isDocumentGroupTitleUnneededDoc } from './unneededDocuments'

/** An estimate that was e-mailed for a quote. */
export interface QuoteInfoItem {
  id: number
  publicUri: string
  createdAt: string
  emailSentAt: string | null
}

export interface PreparedDocument extends Omit<InsuranceDocumentPublic, 'status'> {
  status: InsuranceDocumentDetailedStatus | 'treated'
  responses: { response: QuoteResultGroup | QuoteInfoItem; text: string }[]
}

export interface PecRequestItem extends PecRequest {
  type: typeof InsuranceDocumentTypes.Pec
  createdAt: string
  isTreated: boolean
}

type List<Item> = readonly Item[] | null | undefined

export const sortByCreation = <Item extends { createdAt: DateValue }>(items: readonly Item[]) =>
  [...items].sort((a, b) => newestFirst(a.createdAt, b.createdAt))

function getResponses({ quotesCoverageComputationResultGroups, quoteInfoItems }: InsuranceDocumentPublic) {
  const computed = quotesCoverageComputationResultGroups?.[0]
  const estimates = computed?.estimatedAt
    ? [computed]
    : convertObjectKeysToCamelCase<QuoteInfoItem[]>(quoteInfoItems ?? [])
        .filter((item) => item.emailSentAt)
        .sort((a, b) => a.id - b.id)
  return estimates.map((response, index) => ({
    response,
    text: index === 0 ? 'Estimation' : `Estimation ${index + 1}`,
  }))
}

/** Any other refusal asks for something: an invoice from abroad, or an unreadable one, mustn't pass for processed. */
const NOT_NEEDED: readonly InsuranceDocumentDetailedStatus[] = ['rejected_unnecessary', 'rejected_duplicate']

export const wasRefused = ({ status }: Pick<InsuranceDocumentPublic, 'status'>) =>
  status.startsWith('rejected_') && !NOT_NEEDED.includes(status)

export function prepareSingleDocument(
  document: InsuranceDocumentPublic,
  groups?: List<InsuranceDocumentGroup>,
): PreparedDocument {
  const group = groups?.find(({ id }) => id === document.documentGroupId)
  const wasNotNeeded = NOT_NEEDED.includes(document.status) && isDocumentGroupTitleUnneededDoc(group?.title)
  return {
    ...document,
    status: wasNotNeeded ? 'treated' : document.status,
    responses: getResponses(document),
  }
}

const toPecRequestItem = (request: PecRequest): PecRequestItem => ({
  ...request,
  type: InsuranceDocumentTypes.Pec,
  createdAt: request.createdAt ?? request.careDate,
  // Without the server's word on it, the end of the stay decides.
  isTreated: request.isTreated ?? true,
})

/** Documents and hospital requests in one list, newest first. */
export const prepareInsuranceRequests = (
  documents?: List<InsuranceDocumentPublic>,
  pecRequests?: List<PecRequest>,
  groups?: List<InsuranceDocumentGroup>,
) =>
  sortByCreation([
    ...(documents ?? []).map((document) => prepareSingleDocument(document, groups)),
    ...(pecRequests ?? []).map(toPecRequestItem),
  ])

/** A document, a hospital request or an upload. */
export interface Treatable {
  createdAt: DateValue
  type?: string
  displayableType?: InsuranceDocumentCategory | null
  isTerminal?: boolean
  careEvents?: readonly { isArchived: boolean }[]
  isTreated?: boolean
  careDate?: string
  careEndDate?: string | null
}

function isTreated(item: Treatable) {
  if (item.type === InsuranceDocumentTypes.Pec) {
    // Who doesn't know the day of departure leaves it out.
    const lastDay = item.careEndDate ?? item.careDate
    return item.isTreated && (!lastDay || datetimeFromString(lastDay).getTime() <= Date.now())
  }
  return (
    item.isTerminal ||
    item.careEvents?.[0]?.isArchived ||
    INSURANCE_DOCUMENT_CATEGORIES_NOT_USED_FOR_REIMBURSEMENTS.some((kind) => kind === item.displayableType)
  )
}

export function partitionTreatedDocuments<Item extends Treatable>(items: readonly Item[]) {
  const sorted = sortByCreation(items)
  const treatedDocuments = sorted.filter(isTreated)
  const untreatedDocuments = sorted.filter((item) => !isTreated(item))
  const sectionList = [
    { display: 'Traitement en cours', items: untreatedDocuments },
    { display: 'Documents traités', items: treatedDocuments },
  ]
  return { sectionList, treatedDocuments, untreatedDocuments }
}

export function getRelatedInsuranceDocuments<Document extends { id: number; createdAt: string }>(
  careEvent: CareEventPublic | null | undefined,
  documents: List<Document>,
) {
  const ids = careEvent?.relatedInsuranceDocumentIds
  if (!ids) {
    Logger.info(`Cannot find relatedInsuranceDocumentIds variable in careEvent ${careEvent?.id}`)
    return []
  }
  return sortByCreation((documents ?? []).filter(({ id }) => ids.includes(id)))
}
