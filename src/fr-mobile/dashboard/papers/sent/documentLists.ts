import { convertObjectKeysToCamelCase } from '@/api-sdk/core'
import { InsuranceDocumentTypes, type InsuranceDocumentCategory } from '@/api-sdk/fr/enums/documents'
import type { InsuranceDocumentPublic, QuoteResultGroup } from '@/api-sdk/fr/records/document'
import type { PecRequest } from '@/api-sdk/fr/records/policy'
import { hasEnded, newestFirst, readToday, type DateValue } from '@/foundation/dates'
import { isAnswered } from './documentTags'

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

export const prepareSingleDocument = (document: InsuranceDocumentPublic): PreparedDocument => ({
  ...document,
  responses: getResponses(document),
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
) =>
  sortByCreation([
    ...(documents ?? []).map(prepareSingleDocument),
    ...(pecRequests ?? []).map(toPecRequestItem),
  ])

/** A document, a hospital request or an upload. */
export interface Treatable {
  createdAt: DateValue
  type?: string
  status?: string
  displayableType?: InsuranceDocumentCategory | null
  documentGroupId?: number | null
  isTerminal?: boolean
  careEvents?: readonly { id: number }[]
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
