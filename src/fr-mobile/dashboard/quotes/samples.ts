import { first, sampleRoutes, type Get } from '@test/routes/samples'
import type { Quote } from '@/api-sdk/fr/insurance/quotes'
import { quotes } from './feature'

const quote = (get: Get) => get<Quote[]>('/quotes_coverage_computation_result_groups/1401/quotes').then(first)

export const samples = sampleRoutes(quotes, {
  QuotePage: { quoteInsuranceDocumentId: 1202 },
  QuoteDetails: { quoteInsuranceDocumentId: 1202 },
  QuoteCareDetailsModal: async (get) => ({ quoteLine: first((await quote(get)).lines), title: 'Couronne' }),
  QuoteOptionComparisonModal: async (get) => ({ quote: await quote(get) }),
  QuoteReprocessFlowReprocess: { quoteID: 1202 },
  QuoteReprocessFlowSuccess: { reason: 'outOfDate' },
  DuplicatedQuoteModal: { quoteDocumentId: 1202 },
})
