// Whoever leaves a company for good may keep its cover alone, at prices that the law caps for three years (loi Évin):
// only members' web pages show the offer.
import {
  convertObjectKeysToSnakeCase,
  createQueryString,
  forCurrentUser,
  mutation,
  query,
  search,
  url,
  type Id,
} from '../../core'

const ofContract = (path: string, name: string) =>
  query((contractId: Id) => ({
    key: [{ contractId }, name],
    get: url`/contracts/${contractId}/${path}`,
    rule: 'fixed',
  }))

export const useCurrentOrNextIndividualPriceTableQuery = ofContract(
  'current-or-next-individual-price-table',
  'currentOrNextIndividualPriceTable',
)
export const useEvinPriceCapsFromContractQuery = ofContract(
  'evin-price-caps-from-contract',
  'evinPriceCapsFromContract',
)

const useOffer = forCurrentUser(
  query((currentUserId: Id) => ({
    key: [{ currentUserId }, 'employee-evin-offer'],
    get: url`/users/${currentUserId}/employee-evin-offer`,
    rule: 'optIn',
  })),
)

/** A caller who gives options must also switch it on. */
export const useEmployeeEvinOfferQuery = ({ enabled }: { enabled?: boolean } = { enabled: true }) =>
  useOffer({ enabled })

interface CalendarTerms {
  evinContractStartDate?: string | null
  [term: string]: string | number | boolean | null | undefined
}

export const useIndividualEvinPriceCalendar = forCurrentUser(
  query((currentUserId: Id, terms: CalendarTerms) => {
    const sent = convertObjectKeysToSnakeCase<CalendarTerms>(terms)
    return {
      key: [{ currentUserId, urlParams: createQueryString(sent) }, 'individual-evin-price-calendar'],
      get: search(url`/users/${currentUserId}/individual-evin-price-calendar`, sent),
      ready: Boolean(terms.evinContractStartDate),
    }
  }),
)

export const useActivateIndividualEvinFlow = mutation({
  ifLost: 'again',
  send: (_: void, { api, userId }) => api.post(url`/users/${userId}/activate-individual-evin-flow`),
})
