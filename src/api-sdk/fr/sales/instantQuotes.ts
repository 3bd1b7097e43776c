// Our offer beside a competitor's, for one prospect: only sales pages ask for it. Whoever opens the quote's link holds
// its token.
import { useQueryClient } from '@tanstack/react-query'
import {
  convertObjectKeysToSnakeCase,
  mutation,
  query,
  search,
  url,
  type CallerOptions,
  type Id,
} from '../../core'

type MaybeId = Id | null | undefined
type Token = string | null | undefined

/** The quote or one of its figures, whose path and name follow the quote's own. */
const useQuotePart = query((instantQuoteId: Id, token: Token, [path = '', ...name]: readonly string[]) => {
  const quote = url`/instant_quotes/${instantQuoteId}`
  return {
    key: ['instantQuote', { instantQuoteId }, ...name],
    get: search({ ...quote, text: quote.text + path }, { token }),
    ready: Boolean(token),
    rule: 'caller',
  }
})

/** A failure goes to the page's error boundary, unless the caller takes it. */
const ours = (...part: string[]) =>
  function useOurs<Out = unknown>(id: MaybeId, token: Token, options?: CallerOptions<unknown, Out>) {
    return useQuotePart<Out>(id, token, part, { throwOnError: true, ...options })
  }

/** Likewise. A caller who gives options must also switch it on, and nobody can without a token. */
const competitors = (...part: string[]) =>
  function useCompetitors<Out = unknown>(id: MaybeId, token: Token, options?: CallerOptions<unknown, Out>) {
    const enabled = Boolean(token) && (!options || options.enabled === true)
    return useQuotePart<Out>(id, token, part, { throwOnError: true, ...options, enabled })
  }

export const useInstantQuoteQuery = ours()
export const useKivoOfferEstimatedCostQuery = ours('/kivo_offer_estimated_costs', 'kivoOfferEstimatedCost')
export const useKivoOfferCoverageTable = ours('/kivo_offer_coverage_table', 'kivoOfferGuaranteeTable')
export const useKivoOfferPriceScenariosQuery = ours('/kivo_offer_price_scenarios', 'kivoOfferPriceScenarios')
export const useCompetitorOfferEstimatedCostQuery = competitors(
  '/competitor_offer_estimated_costs',
  'competitorOfferEstimatedCost',
)
export const useCompetitorOfferCoverageTable = competitors(
  '/competitor_offer_coverage_table',
  'competitorOfferCoverageTable',
)
export const useCompetitorOfferPriceScenariosQuery = competitors(
  '/competitor_offer_price_scenarios',
  'competitorOfferPriceScenarios',
)

interface QuoteChange {
  instantQuoteId: Id
  token: string
}

/** All figures of the quote follow from what is changed. A caller's `onSuccess` takes the place of their refresh. */
function quoteChange<Fields extends object>(path: string, toBody: (fields: Fields) => object) {
  const useWrite = mutation({
    ifLost: 'again',
    send({ instantQuoteId, token, ...fields }: QuoteChange & Fields, { api }) {
      const target = search(url`/instant_quotes/${instantQuoteId}/${path}`, { token })
      return api.patch(target, convertObjectKeysToSnakeCase(toBody(fields as unknown as Fields)))
    },
  })
  return function useQuoteChange(options?: Parameters<typeof useWrite>[0]) {
    const cache = useQueryClient()
    return useWrite({
      onSuccess: (_, { instantQuoteId, token }) =>
        cache.invalidateQueries({ queryKey: useQuotePart.getKey(instantQuoteId, token, []) }),
      ...options,
    })
  }
}

export const useUpdateInstantQuoteDemographicsMutation = quoteChange(
  'demographics',
  (change: { demographics: object }) => change,
)

interface Participations {
  participationPrimary: number
  participationPartner: number
  participationChildren: number
}

export const useUpdateInstantQuoteSettingsMutation = quoteChange('settings', (settings: Participations) => ({
  settings,
}))
