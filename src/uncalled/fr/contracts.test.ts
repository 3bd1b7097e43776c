/*
 * Pins down when an amendment starts, which contract a billing history yields and how a plan fills
 * a template. The start dates are worked out against a frozen clock, so they depend on the
 * contract and its changes alone.
 */
import type { BilledContract } from '@/api-sdk/fr/individual/billingHistory'
import { formatDate } from '@/foundation/dates'
import {
  computeChildrenPricingLabel,
  getAmendmentStartDate,
  getFirstContractFromBillingHistory,
  renderProductContent,
} from './contracts'

// Otherwise the frozen clock would carry over into the tests below.
afterEach(() => jest.useRealTimers())

test.each([
  [{ startDate: '2020-01-01' }, [], '2024-12-31'],
  [{ startDate: '2020-01-01' }, ['a change'], '2025-02-01'],
  [{ startDate: '2020-01-01', forceNextAmendmentOn: '2025-01-15' }, ['a change'], '2025-01-15'],
  [{ startDate: '2025-06-01', forceNextAmendmentOn: '2025-01-15' }, [], '2025-06-01'],
])('an amendment of %j with %j starts on %s', (contract, changes, expected) => {
  // Month 11 is December: it is half past midnight on the 31st, local time. February has no 31st,
  // yet two months on must give 1 February, not 1 March.
  jest.useFakeTimers({ now: new Date(2024, 11, 31, 0, 30) })
  expect(formatDate(getAmendmentStartDate(contract, [], changes), 'yyyy-mm-dd')).toBe(expected)
})

test('the first contract is that of the first entry, if there is one', () => {
  const firstOf = (...ids: number[]) =>
    getFirstContractFromBillingHistory({
      payments: [],
      invoices: [],
      installmentPlans: [],
      contractsBillingHistory: ids.map((id) => ({ contract: { id } as BilledContract, payments: [] })),
    })
  expect([firstOf(451, 452)?.id, firstOf()]).toEqual([451, undefined])
})

test('a plan is written into texts', () => {
  expect([true, false].map(computeChildrenPricingLabel)).toEqual(['Pack enfants', 'Enfant'])
  // In a plain replacement string, "$&" would put the matched placeholder back. 990 cents give
  // 9.9, without a padded zero.
  const plan = { displayName: 'Bleu $&', minPrice: 990 }
  expect(renderProductContent('{planDisplayName} dès {planMinPrice}', plan)).toBe('Bleu $& dès 9.9')
})
