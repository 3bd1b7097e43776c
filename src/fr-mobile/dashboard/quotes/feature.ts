import type { Quote, QuoteLine } from '@/api-sdk/fr/insurance/quotes'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../links/memberLink'
import type { ReprocessReason } from './reprocess/reasons'

interface OneQuote {
  quoteInsuranceDocumentId: number
}

interface Routes {
  QuotePage: OneQuote
  /** In place of "QuotePage" while the flag "quote_in_app" is off. */
  QuoteDetails: OneQuote
  QuoteCareDetailsModal: { quoteLine: QuoteLine; estimationDate?: string | null; title: string }
  QuoteOptionComparisonModal: { quote: Quote }
  QuoteRequiredFormat: undefined
  QuoteReprocessFlowReprocess: { quoteID: number; quoteEstimationDate?: string }
  QuoteReprocessFlowSuccess: { reason: ReprocessReason }
  /** Sending a quote. */
  QuoteDocuments: undefined
  LightSuccessfulDocUpload: undefined
  DuplicatedQuoteModal: { quoteDocumentId: number }
}

const links = [
  memberLink('insuranceCareEventsQuoteUploadLink', '/insurance/quote-upload', { name: 'QuoteDocuments' }),
]

const getId = ({ quoteInsuranceDocumentId }: OneQuote) => String(quoteInsuranceDocumentId)

export const quotes: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    QuotePage: { load: () => import('./page/QuotePageScreen'), getId },
    QuoteDetails: { load: () => import('./older/QuoteDetailsScreen'), getId },
    QuoteCareDetailsModal: { load: () => import('./page/QuoteCareDetailsScreen'), as: 'sheet' },
    QuoteOptionComparisonModal: { load: () => import('./page/QuoteOptionComparisonScreen'), as: 'sheet' },
    QuoteRequiredFormat: () => import('./page/QuoteRequiredFormatScreen'),
    QuoteReprocessFlowReprocess: {
      load: () => import('./reprocess/QuoteReprocessScreen'),
      getId: ({ quoteID }) => String(quoteID),
    },
    QuoteReprocessFlowSuccess: { load: () => import('./reprocess/QuoteSuccessScreen'), as: 'sheet' },
    QuoteDocuments: () => import('./send/QuoteDocumentsScreen'),
    LightSuccessfulDocUpload: { load: () => import('./send/LightSuccessfulDocUploadScreen'), as: 'sheet' },
    DuplicatedQuoteModal: { load: () => import('./send/DuplicatedQuoteScreen'), as: 'sheet' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links,
}
