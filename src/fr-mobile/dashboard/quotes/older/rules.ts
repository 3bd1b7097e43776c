import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { getExplanation } from '../../papers/sent/uploadLinks'
import { getRejection, isQuoteNotRefunded, isQuoteRejected, isQuoteValidated } from '../page/rules'

/** A quote of which nothing will be refunded has its estimate too. */
export function getQuoteState(document: { status: string }) {
  if (isQuoteValidated(document) || isQuoteNotRefunded(document)) return 'validated'
  return isQuoteRejected(document) ? 'rejected' : 'unseen'
}

/** Any line that links to our uploader gives way to the button. */
export function getOlderRejection(document: InsuranceDocumentPublic) {
  const { text, hasUploadLink } = getExplanation(document.rejectionReason)
  const rejection = getRejection(document)
  return { ...rejection, text, canResend: rejection.canResend || hasUploadLink }
}

export const TALKING_POINTS = {
  validated: [
    'app:quoteDetailsScreen.talkingPoints.validated.first',
    'app:quoteDetailsScreen.talkingPoints.validated.second',
  ],
  rejected: ['app:quoteDetailsScreen.talkingPoints.rejected.first'],
  unseen: [
    'app:quoteDetailsScreen.talkingPoints.unseen.first',
    'app:quoteDetailsScreen.talkingPoints.unseen.second',
  ],
} as const
