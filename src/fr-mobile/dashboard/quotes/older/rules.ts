import { isQuoteNotRefunded, isQuoteValidated } from '../page/rules'

/** Unlike the quote page, this screen doesn't count "rejected_beneficiary_not_covered". */
const REJECTIONS = [
  'rejected_unreadable',
  'rejected_generic',
  'rejected_not_supported',
  'rejected_incomplete',
  'rejected_duplicate',
  'rejected_unnecessary',
  'rejected_partial_document',
  'rejected_prescription',
  'rejected_feuille_de_soins',
  'rejected_cares_received_abroad',
  'rejected_indemnite_journalieres',
  'rejected_arret_de_travail',
]

export const isQuoteRejected = ({ status }: { status: string }) => REJECTIONS.includes(status)

/** A quote of which nothing will be refunded has its estimate too. */
export function getQuoteState(document: { status: string }) {
  if (isQuoteValidated(document) || isQuoteNotRefunded(document)) return 'validated'
  return isQuoteRejected(document) ? 'rejected' : 'unseen'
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
