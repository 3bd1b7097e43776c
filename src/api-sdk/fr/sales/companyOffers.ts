// What a company may subscribe to on its own, by its number (SIREN) and its collective labour agreement (CCN): only
// sales pages ask for it.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'

/** Heads the keys of both lists: a new choice of health offers refreshes the prevoyance offers too. */
const COMPANY_OFFERS = 'selfServeTopCompanyHealthOffers'

export const useSelfServeTopCompanyHealthOffersMutation = mutation({
  ifLost: 'again',
  send: (company: object, { api }) =>
    api.post('/self_serve/company_health_offers', convertObjectKeysToSnakeCase(company)),
  refresh: () => [[COMPANY_OFFERS]],
  waits: true,
})

export const useSelfServeTopCompanyHealthOffersQuery = query((siren: Id, ccnCode: Id) => ({
  key: [COMPANY_OFFERS, { siren, ccnCode }],
  get: url<unknown[]>`/self_serve/company_health_offers/${siren}/${ccnCode}`,
  shape: ['unknown'],
  rule: 'fixed',
  saved: false,
}))

export const useSelfServeCompanyPrevoyanceOffersQuery = query(
  (ccnCode: Id, kivoPartnerCode: string | null | undefined) => {
    const offers = url<unknown[]>`/self_serve/company_prevoyance_offers/${ccnCode}`
    const partner = url`kivo_partner_code=${kivoPartnerCode}` // sent even when empty
    return {
      key: [COMPANY_OFFERS, { ccnCode, kivoPartnerCode }],
      get: { ...offers, text: `${offers.text}?${partner.text}` },
      shape: ['unknown'],
      rule: 'fixed',
      saved: false,
    }
  },
)
