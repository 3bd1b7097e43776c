/*
 * Checks the monthly cost of a household from two sides: against what the local server simulates
 * for the same people, and against amounts worked out by hand. The cases by hand start from one
 * shared contract and override just the prices they are about, so their other figures come from
 * that contract: 6200 for the primary, 5400 for the partner and 2600 for a child, with the third
 * child free. The last test goes through the hook that gathers the queries a member's screen
 * needs.
 */
import { createEmployers } from '@local-server/fr/employers'
import { day } from '@local-server/http'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { waitFor } from '@testing-library/react-native'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useSimulateHealthCostsQuery } from '@/api-sdk/fr/insurance/healthPricing'
import {
  usePolicyContractQuery,
  usePolicyOptionSettingsQuery,
  type PolicyOptionSettings,
} from '@/api-sdk/fr/insurance/policies'
import type { Contract, ReceivedPrices } from '@/api-sdk/fr/records/contract'
import { getBeneficiaryCostRowDataWithDiscounts, type CoveredPerson } from './employeeCosts'
import { useCompanyCoveragePriceInfoQuery } from './useCompanyCoveragePriceInfoQuery'

const server = withLocalServer()
const { contract } = createEmployers().lumen

/**
 * The people share one id and have no creation date unless a case gives one. Results come as
 * primary, partner, then children, whatever the order of the input.
 */
const person = (type: CoveredPerson['type'], fields: Partial<CoveredPerson> = {}): CoveredPerson => ({
  id: 1,
  type,
  firstName: type,
  ssn: null,
  birthDate: null,
  isEnded: false,
  ...fields,
})
const [primary, partner, child] = [person('primary'), person('partner'), person('child')]

const priced = (prices: Partial<ReceivedPrices>, fields: Partial<Contract> = {}): Contract => ({
  ...contract,
  ...fields,
  priceRules: { ...contract.priceRules!, ...prices },
})

// In the first row the company pays 60 %, so 6200 leaves 2480 and a child's 2600 leaves 1040,
// while the partner pays the full 5400. With three more children the first of them still pays, and
// the other two are free as third and fourth child.
test.each([
  [101, 401, 0, [2480, 5400, 1040], 2250],
  [101, 401, 3, [2480, 5400, 1040, 1040, 0, 0], 2700],
  [143, 444, 0, [2480, 5400], 0],
  [171, 472, 1, [2960, 5400, 2600], 0],
])(
  'the household of %i pays what the server simulates (policy %i, %i more children)',
  async (userId, policyId, more, expected, option) => {
    const { sdk } = renderApiHook(server, () => null, { as: userId })
    const settings = await usePolicyOptionSettingsQuery.fetch(sdk, policyId)
    const household = await useBeneficiariesQuery.fetch(sdk, userId)
    const { totals, perBeneficiary } = getBeneficiaryCostRowDataWithDiscounts(
      [...household, ...Array.from({ length: more }, () => child)],
      await usePolicyContractQuery.fetch(sdk, policyId),
      null,
      settings,
    )
    expect(perBeneficiary.map(({ individualCost }) => individualCost)).toEqual(expected)
    expect(totals.optionCost).toBe(option)

    // The added children need the option number of the plan, or the server would price them
    // without the option and the last comparison would fail.
    const policyOptionNumber = settings.policyOptionContract?.optionNumber
    // Just the added children are sent; `includeBeneficiaries` has the server count the household
    // it already knows.
    const simulated = await useSimulateHealthCostsQuery.fetch(sdk, {
      costsSource: { policyId },
      beneficiaries: Array.from({ length: more }, () => ({ type: 'children', age: 5, policyOptionNumber })),
      includeBeneficiaries: true,
    })
    expect(simulated.base.total).toMatchObject({
      employeeCostInCents: totals.individualCost,
      companyCostInCents: totals.companyCost,
    })
    expect(simulated.baseAndOptionTotalCost.employeeCostInCents).toBe(totals.individualCostWithOptions)
  },
)

const family = { familyPrice: 4000 }
/**
 * The primary gets both of its discounts, so 6200 becomes 4700. The partner's 9000 is above the
 * price of 5400 on purpose, to reach the floor of 0. A child's 2600 becomes 2100.
 */
const discounts = {
  amountForPrimary: 1000,
  amountForPrimaryPriceBracket: 500,
  amountForPartner: 9000,
  amountForChildren: 500,
  endMonth: '2026-12-01',
}

/**
 * With these prices null and no family price, nobody gets a cost, not even the primary whose own
 * price is known.
 */
const unnamed = { partnerPrice: null, childPrice: null }

// The last column holds the cost after discount for each person still covered. A family price is
// borne once: by the partner if there is one, 9500 - 9000 = 500, else by the first child, 4000 -
// 500 = 3500. The child who has left gives no amount, and the one who stays keeps rank 1; at rank
// 2 that child would be free.
test.each<[string, Partial<ReceivedPrices>, CoveredPerson[], number[]]>([
  ['a discount leaves no price below 0', {}, [child, partner, primary], [4700, 0, 2100]],
  ['children pay up to the free rank', {}, [primary, child, child, child], [4700, 2100, 2100, 0]],
  [
    'without a free rank all children pay',
    { nthChildrenFree: null },
    [child, child, child],
    [2100, 2100, 2100],
  ],
  [
    'who has left takes no rank',
    { nthChildrenFree: 2 },
    [person('child', { isEnded: true, createdAt: '2020-01-01' }), child],
    [2100],
  ],
  ['a family’s price is on the first child', family, [primary, child, child], [4700, 3500, 0]],
  ['a family’s price needs no other', { ...family, ...unnamed }, [primary, child, child], [4700, 3500, 0]],
  ['a price that isn’t named isn’t 0', unnamed, [primary, partner], []],
  ['a family’s price is on the partner', { familyPrice: 9500 }, [primary, child, partner], [4700, 500, 0]],
])('%s', (_, prices, household, expected) => {
  const { perBeneficiary } = getBeneficiaryCostRowDataWithDiscounts(household, priced(prices), discounts)
  expect(perBeneficiary.map(({ cost }) => cost)).toEqual(expected)
})

// The odd price of 5001 brings in rounding: 5001 - 1500 = 3501, of which 60 % is 2100.6, so the
// company pays 2101 and the member 1400. The option's 6200 comes on top in full, without discount
// or company share, which makes 7600. Its family price of 4000 is on the partner, hence 0 for the
// child.
test('the company shares the price after the discount, and nothing of the option', () => {
  const settings: PolicyOptionSettings = {
    hasOption: true,
    policyOptionContract: { id: 1, optionNumber: 1, startDate: day() },
    contract: {
      numberOfOptions: 1,
      bundleVersion: '12',
      billedEntity: 'employee',
      options: [{ priceRules: { ...contract.priceRules!, ...family }, isIsoleFamillePricing: true }],
    },
  }
  const { perBeneficiary } = getBeneficiaryCostRowDataWithDiscounts(
    [primary, partner, child],
    priced({ primaryPrice: 5001 }),
    discounts,
    settings,
  )
  expect(perBeneficiary).toMatchObject([
    {
      cost: 3501,
      companyCost: 2101,
      individualCost: 1400,
      optionCost: 6200,
      individualCostWithOptions: 7600,
    },
    { companyCost: 0, optionCost: 4000 },
    { cost: 2100, companyCost: 1260, optionCost: 0 },
  ])
})

// The primary's regime sets the prices of the partner too: 3000 + 2000 = 5000. When the contract
// has the regime switched off, the ordinary prices hold despite the flag on the person: 6200 +
// 5400 = 11600.
test('the regime of Alsace-Moselle has its own prices', () => {
  const local = { ...contract.priceRules!, primaryPrice: 3000 }
  const household = [person('primary', { isOnAlsaceMoselleRegime: true }), partner]
  const costIn = (hasAlsaceMoselle: boolean) =>
    getBeneficiaryCostRowDataWithDiscounts(household, {
      ...contract,
      hasAlsaceMoselle,
      alsaceMosellePriceRules: { ...local, partnerPrice: 2000 },
    }).totals.cost
  expect([costIn(true), costIn(false)]).toEqual([5000, 11600])
})

// `primaryTotalPart` is what the member pays for everybody: 2480 + 5400 + 1040 = 8920.
test('a member’s price information waits for the plan, the option and the unpaid leave', async () => {
  const { result } = renderApiHook(
    server,
    () => useCompanyCoveragePriceInfoQuery([primary, partner, child], contract, 401, false),
    { as: 101 },
  )
  expect(result.current.data).toBeUndefined()
  await waitFor(() => expect(result.current.data).toBeDefined())
  expect(result.current.data).toMatchObject({
    employeeCostBreakdown: {
      primaryTotalPart: 8920,
      primaryEmployeePart: 2480,
      partnerEmployeePart: 5400,
      childEmployeePart: 1040,
    },
    coverageDetails: { coverPartner: false, coverChildren: true, participation: 60, userHasOption: true },
    perBeneficiary: [{ optionCost: 0 }, {}, {}],
  })
})
