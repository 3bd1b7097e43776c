import { convertObjectKeysToCamelCase } from '@/api-sdk/core'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import type {
  InsuranceDocumentGroup,
  InsuranceDocumentPublic,
  QuoteResultGroup,
} from '@/api-sdk/fr/records/document'
import type { PecRequest } from '@/api-sdk/fr/records/policy'
import { hasEnded, newestFirst, readToday, type DateValue } from '@/foundation/dates'
import { isAnswered, type Sent } from './documentTags'
import { isDocumentGroupTitleUnneededDoc } from './unneededDocuments'

/** An estimate that was e-mailed for a quote. */
export interface QuoteInfoItem {
  id: number
  publicUri: string
  createdAt: string
  emailSentAt: string | null
}

export interface PreparedDocument extends InsuranceDocumentPublic {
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

const REFUSED_AS_UNNEEDED: readonly string[] = ['rejected_duplicate', 'rejected_unnecessary']

/** Nobody needs the invoices of laboratories and radiologists, so there is nothing to do about a refused one. */
function getStatus(
  { status, documentGroupId }: InsuranceDocumentPublic,
  groups: List<InsuranceDocumentGroup>,
) {
  const title = groups?.find(({ id }) => id === documentGroupId)?.title
  const isSettled = REFUSED_AS_UNNEEDED.includes(status) && isDocumentGroupTitleUnneededDoc(title)
  return isSettled ? 'health_document_processed' : status
}

export const prepareSingleDocument = (
  document: InsuranceDocumentPublic,
  groups?: List<InsuranceDocumentGroup>,
): PreparedDocument => ({
  ...document,
  status: getStatus(document, groups),
  responses: getResponses(document),
})

/** A request may name its papers by their id alone. The member's documents tell how such a one stands. */
const findPaper = (paper: InsuranceDocumentPublic, documents: List<InsuranceDocumentPublic>) =>
  (!paper.createdAt && documents?.find(({ id }) => id === paper.id)) || paper

export const prepareGroup = (group: InsuranceDocumentGroup, documents?: List<InsuranceDocumentPublic>) => ({
  ...group,
  // The papers themselves may not name their request.
  documents: group.documents.map((paper) =>
    prepareSingleDocument({ ...findPaper(paper, documents), documentGroupId: group.id }, [group]),
  ),
})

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
export interface Treatable extends Sent {
  type?: string
  isTreated?: boolean
  careDate?: string
  careEndDate?: string | null
}

/** Nothing more is to come. The hospital may ask for our agreement until the evening of the last day. */
export function isTreated(entry: Treatable) {
  const { type, isTerminal, isTreated, careDate = '', careEndDate } = entry
  if (type !== InsuranceDocumentTypes.Pec) return Boolean(isTerminal) || isAnswered(entry)
  // Who doesn't know the day of departure leaves it out.
  return Boolean(isTreated) && hasEnded(careEndDate ?? careDate, readToday())
}
