/*
 * Checks household prices under an employer's contract and a freelancer's own. Most expected sums
 * follow from a few list prices: the employee pays 40% of 6200 for the holder and of 2600 for a
 * child, and a partner's 5400 in full. What a newcomer adds is computed along two routes that have
 * to agree. The rest covers discounts, options, unpaid leave, portability and who gets to read a
 * discounted price.
 */
import { createEmployers, createOwnContract } from '@local-server/fr/employers'
import { newPolicy } from '@local-server/fr/member'
import { day } from '@local-server/http'
import type { PolicyOptionSettings } from '@/api-sdk/fr/insurance/policies'
import type { PriceRule } from '@/api-sdk/fr/records/contract'
import type { Policy } from '@/api-sdk/fr/records/policy'
import type { CoveredPerson } from '@/fr-mobile/pricing/household/employeeCosts'
import type { Discounts } from '@/fr-mobile/pricing/household/personPrices'
import {
  getEmployeeBeneficiariesCost,
  getFreelancerBeneficiariesCostWithDiscounts,
  getTotalCostsForUserAndCompany,
} from './householdTotals'
import {
  getAddBeneficiaryInformations,
  getTmpBeneficiaryCostDetail,
  getTmpBeneficiaryTotalCost,
  type TmpBeneficiary,
} from './newBeneficiaryCosts'
import { showDiscount } from './showDiscount'

const { lumen } = createEmployers()
const own = createOwnContract(lumen)
const company = lumen.contract
/**
 * The variants are copies, so the contracts that other cases share keep their prices.
 */
const withFamilyPrice = { ...company, priceRules: { ...company.priceRules!, familyPrice: 4000 } }
const withPartnerPrice = { ...own.contract, priceRules: { ...own.contract.priceRules!, partnerPrice: 7000 } }
/**
 * Far enough ahead for somebody who is 35 now to be past 40 on the first day.
 */
const startsLater = { ...own.contract, startDate: day(3000) }

const band = (minAge: number, maxAge: number, primaryPrice: number) =>
  ({ id: minAge, minAge, maxAge, primaryPrice }) as PriceRule
/**
 * The two bands meet between 39 and 40, so the price shows which day the age was taken on: 5900
 * for today, 9900 for the later start.
 */
const byAge = [band(18, 39, 5900), band(40, 99, 9900)]
/**
 * Born on 1 January, the person is 35 on whichever day of the year the tests run.
 */
const birthDate = `${new Date().getFullYear() - 35}-01-01`

/**
 * The option started yesterday, so its prices count: 900 for an adult and 450 for a child, on top
 * of the base.
 */
const options: PolicyOptionSettings = {
  hasOption: true,
  policyOptionContract: { id: 1, optionNumber: 1, startDate: day(-1) },
  contract: {
    numberOfOptions: 1,
    bundleVersion: '12',
    billedEntity: 'employee',
    options: [
      {
        priceRules: { ...company.priceRules!, primaryPrice: 900, partnerPrice: 900, childPrice: 450 },
        isIsoleFamillePricing: false,
      },
    ],
  },
}
/**
 * There is no amount for the holder, whose price therefore stays whole.
 */
const discounts = { amountForPartner: 500, amountForChildren: 200, endMonth: '2026-12-01' }

const person = (type: CoveredPerson['type']): CoveredPerson => ({
  id: 1,
  type,
  firstName: type,
  ssn: null,
  birthDate,
  isEnded: false,
  createdAt: '2022-01-01',
})
const [primary, partner, child] = [person('primary'), person('partner'), person('child')]
/**
 * The partner is looked up as this very object, while children are counted by type. The same child
 * can thus be listed twice to make two, but a copy of the partner leaves hasPartner false.
 */
const policyOf = (household: CoveredPerson[], fields: Partial<Policy> = {}) =>
  newPolicy(1, lumen, {
    hasPartner: household.includes(partner),
    nChildren: household.filter(({ type }) => type === 'child').length,
    ...fields,
  })

test.each([
  ['a partner', company, [primary], partner, 5400],
  ['a second child', company, [primary, partner, child], child, 1040],
  ['a free child', company, [primary, child, child], child, 0],
  ['a partner for the family’s price', withFamilyPrice, [primary], partner, 4000],
  ['a child in the family’s price', withFamilyPrice, [primary, partner], child, 0],
  ['a freelancer’s partner, by age', own.contract, [primary], partner, 5900],
  ['a freelancer’s partner, by age on the first day', startsLater, [primary], partner, 9900],
  ['a freelancer’s partner for a fixed price', withPartnerPrice, [primary], partner, 7000],
  ['a freelancer’s child', own.contract, [primary, child], child, 3500],
])('%s costs what the household then pays more', (_, contract, household, newcomer, expected) => {
  // The policy still describes the household without the newcomer, and both functions have to add
  // that person themselves.
  const policy = policyOf(household)
  const added = newcomer as TmpBeneficiary
  const before = getTotalCostsForUserAndCompany(household, contract, policy, byAge)
  const after = getTmpBeneficiaryTotalCost(added, policy, contract, null, household, byAge)
  // The newcomer's price is the difference between two totals. A third child adds 0, and so does a
  // child once the partner has brought in the family price of 4000.
  expect(after.individualCost! - before.individualCost!).toBe(expected)
  // The direct calculation gets no list of the household, only the policy's own fields, and must
  // reach the same amount.
  expect(getTmpBeneficiaryCostDetail(added, policy, contract, null, byAge).tmpBeneficiaryCost).toBe(expected)
})

test('a discount comes off only for those whom the household has', () => {
  const costsOf = (household: CoveredPerson[]) =>
    getFreelancerBeneficiariesCostWithDiscounts(
      policyOf(household),
      household,
      own.contract,
      byAge,
      discounts,
    )
  // Discounts for a partner and children are given, but nobody is there to use them. Taking them
  // off regardless would make those costs negative and the total too low.
  expect(costsOf([primary])).toEqual({
    totalCost: 7900,
    primaryCost: 7900,
    partnerCost: 0,
    totalChildrenCost: 0,
  })
  // The partner costs 5900 - 500 = 5400. Two children cost 2 × 3500 - 200 = 6800.
  expect(costsOf([primary, partner, child, child])).toMatchObject({
    totalCost: 7900 + 5400 + 6800,
    partnerCost: 5400,
    totalChildrenCost: 6800,
  })
})

test('a partner without a birth date makes a freelancer’s total unknown, not too low', () => {
  // The partner's price goes by age here, so without a birth date it can't be found.
  const household = [primary, { ...partner, birthDate: null }]
  expect(getTotalCostsForUserAndCompany(household, own.contract, policyOf(household), byAge)).toEqual({
    companyCost: null,
    individualCost: null,
    optionCost: 0,
  })
})

test('on a covered unpaid leave the member pays every price whole', () => {
  const summary = (isCovered: boolean) =>
    getEmployeeBeneficiariesCost([primary, child], false, lumen.plan, company, null, null, { isCovered })
  // The total covers those in the household, 2480 + 1040 = 3520. The partner's 5400 is listed
  // although there is no partner, because the parts are given for the list prices.
  expect(summary(false)).toMatchObject({
    totalEmployeePart: 3520,
    primaryEmployeePart: 2480,
    partnerEmployeePart: 5400,
    childEmployeePart: 1040,
  })
  // With the company's share gone, the total is 6200 + 2600 = 8800.
  expect(summary(true)).toMatchObject({
    totalEmployeePart: 8800,
    primaryEmployeePart: 6200,
    childEmployeePart: 2600,
  })
  // Without price rules the answer is undefined, not a summary full of zeros.
  expect(
    getEmployeeBeneficiariesCost([primary], false, lumen.plan, { ...company, priceRules: null }),
  ).toBeUndefined()
})

test('in portability nobody pays', () => {
  const policy = policyOf([primary], { aniStartOn: day(-10) })
  expect(getTotalCostsForUserAndCompany([primary], company, policy)).toEqual({
    companyCost: 0,
    individualCost: 0,
    optionCost: 0,
  })
  // The option's prices are passed in on purpose: they mustn't bring the total above 0 either.
  const added = getTmpBeneficiaryCostDetail({ type: 'child' }, policy, company, options)
  expect(added.tmpBeneficiaryTotalCostWithOption).toBe(0)
})

const camille = { currentEnrollmentType: 'primary', lastEnrollmentType: null } as const

test('before adding somebody, the member reads prices with the option, before and after the discount', () => {
  const household = [primary]
  const read = (settings: PolicyOptionSettings, given?: typeof discounts) =>
    getAddBeneficiaryInformations(policyOf(household), settings, company, given, camille, { birthDate })
  // The discount lowers the list price before the employee's 40% is taken: (2600 - 200) × 0.4 =
  // 960. The partner is paid in full, so the whole 500 comes off. The option's price is added
  // afterwards and isn't discounted.
  expect(read(options, discounts)).toMatchObject({
    showDiscountInfo: true,
    discountEndMonth: '2026-12-01',
    newChildCostWithOption: 1040 + 450,
    newChildCostWithDiscountWithOption: 960 + 450,
    partnerCostWithOption: 5400 + 900,
    partnerCostWithDiscountWithOption: 4900 + 900,
    nthChildrenFree: 3,
  })
  // This option starts in 20 days, so the child's price leaves out its 450. A discount of 0 counts
  // as none, which makes the discounted price null rather than equal to the full one.
  const later = { ...options, policyOptionContract: { id: 1, optionNumber: 1, startDate: day(20) } }
  expect(read(later, { ...discounts, amountForChildren: 0 })).toMatchObject({
    newChildCostWithOption: 1040,
    childIsDiscounted: false,
    newChildCostWithDiscountWithOption: null,
  })
  // Without a discount the end month is false, not null like the prices.
  expect(read(options)).toMatchObject({ discountEndMonth: false, partnerCostWithDiscountWithOption: null })
})

/**
 * The types are taken from showDiscount's own parameters, so the rows can't drift away from what
 * it accepts.
 */
interface Reader {
  policy: Parameters<typeof showDiscount>[0]
  contract: Parameters<typeof showDiscount>[1]
  given: Discounts
  member: Parameters<typeof showDiscount>[3]
}
const young = { ...company, priceRules: { ...company.priceRules!, ageBracket: '18_35' } }

// A row states only how its reader differs from a holder with a discount under the company's
// contract. For a young adult, an amount of 0 for the price bracket differs from a missing one: 0
// lets the discount show, a missing one doesn't.
test.each<[string, Partial<Reader>, boolean]>([
  ['the holder', {}, true],
  ['a partner', { member: { ...camille, currentEnrollmentType: 'partner' } }, false],
  ['a holder without a discount', { given: null }, false],
  ['a holder in portability', { policy: { aniStartOn: day(9) } }, false],
  ['a holder who pays nothing', { contract: { ...company, currentParticipation: 100 } }, false],
  ['a young adult', { contract: young }, false],
  [
    'a young adult without a discount for the age',
    { contract: young, given: { ...discounts, amountForPrimaryPriceBracket: 0 } },
    true,
  ],
])('whether %s reads the price after the discount', (_, reader, expected) => {
  // Defaults replace undefined but not null, so the row with a null discount really runs without
  // one.
  const { policy, contract = company, given = discounts, member = camille } = reader
  expect(showDiscount(policy, contract, given, member)).toBe(expected)
})
