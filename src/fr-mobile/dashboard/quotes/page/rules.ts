import { subDays } from 'date-fns/subDays'
import { DOCUMENT_STAGES, InsuranceDocumentDetailedStatus } from '@/api-sdk/fr/enums/documents'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import type { PolicyOptionContract } from '@/api-sdk/fr/records/policy'
import type { UserState } from '@/api-sdk/fr/records/user'
import { addMonths, datetimeFromString, formatDate, parseDate } from '@/foundation/dates'
import { getCoverPeriod } from '../../../policy/coverPeriod'
import { HEALTH_DOCUMENT_UPLOAD_URL } from '../../papers/sent/uploadLinks'

type Document = InsuranceDocumentPublic
type WithStatus = { status: string }

export const isQuoteValidated = ({ status }: WithStatus) =>
  status === InsuranceDocumentDetailedStatus.QuoteValidated
export const isQuoteNotRefunded = ({ status }: WithStatus) =>
  status === InsuranceDocumentDetailedStatus.QuoteNotRefunded
export const isQuoteRejected = ({ status }: WithStatus) => status.startsWith('rejected_')
/** Also for a status that the app doesn't know. */
export const isQuoteInProgress = (document: WithStatus) =>
  ![isQuoteValidated, isQuoteNotRefunded, isQuoteRejected].some((holds) => holds(document))

type WithGroups = Pick<Document, 'quotesCoverageComputationResultGroups'>

/** Only the first computation counts. */
export const getResultGroup = (document: WithGroups | undefined) =>
  document?.quotesCoverageComputationResultGroups?.[0]

export function getEstimationDate(document: WithGroups) {
  const group = getResultGroup(document)
  return group?.estimatedAt ?? group?.quotes?.[0]?.emailSentAt ?? undefined
}

const VALIDITY_IN_MONTHS = 2

interface Cover {
  firstDay?: string
  lastDay?: string
}

/**
 * The estimate ends with the cover that it is based on, or with its option, if that comes first. Whoever has changed jobs
 * since was under another policy then, which has given way to the present one. Between two covers, it is made for the one
 * to come.
 */
export function getValidity(
  document: WithGroups,
  present: Cover,
  otherCovers: Pick<UserState, 'startDate' | 'endDate'>[],
  option?: Pick<PolicyOptionContract, 'startDate' | 'endDate'> | null,
) {
  const date = getEstimationDate(document)
  if (!date) return undefined
  const estimatedAt = datetimeFromString(date)
  const usualEnd = addMonths(estimatedAt, VALIDITY_IN_MONTHS)
  const day = formatDate(estimatedAt, 'yyyy-mm-dd')
  const dayBefore = present.firstDay && formatDate(subDays(parseDate(present.firstDay), 1), 'yyyy-mm-dd')
  const former = otherCovers
    .map(({ startDate, endDate }) => getCoverPeriod({ startDate, endDate }, { endDate: dayBefore }, day))
    .find(({ state }) => state === 'running')
  const hadOption = getCoverPeriod(option, undefined, day).state === 'running'
  const { lastDay } = getCoverPeriod({ endDate: (former ?? present).lastDay }, hadOption ? option : undefined)
  const coverEnd = parseDate(lastDay ?? '')
  return { estimatedAt, validUntil: coverEnd < usualEnd ? coverEnd : usualEnd }
}

/** The line with which a rejection ends in e-mails. The app has a button in its place. */
const UPLOAD_MARKER = `Transférer une nouvelle version du document: ${HEALTH_DOCUMENT_UPLOAD_URL}`

export function getRejection(document: Pick<Document, 'status' | 'rejectionReason' | 'rejectionSubreasons'>) {
  const reason = document.rejectionReason ?? ''
  const subreasons = document.rejectionSubreasons ? document.rejectionSubreasons.split(',') : []
  return {
    subreasons,
    text: reason.replace(`\n${UPLOAD_MARKER}`, '').replace('-', '    -'),
    canResend:
      subreasons.length > 0 ||
      reason.includes(UPLOAD_MARKER) ||
      DOCUMENT_STAGES[document.status] === 'resend',
  }
}
export type Rejection = ReturnType<typeof getRejection>
