import { createEmployers } from '@local-server/fr/employers'
import { frUnpaidLeaves } from '@local-server/fr/leaving/unpaidLeaves'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { waitFor } from '@testing-library/react-native'
import { useContractCompanyPricingQuery, type CompanyPricing } from '@/api-sdk/fr/insurance/contractPricing'
import { getParticipationLines } from './company-share/participationLines'
import { getCurrentNonFreeMonthDiscount } from './currentDiscount'
import { getMonthlyCosts } from './monthlyCosts'
import { useCover } from './useCover'

const server = withLocalServer()

async function costsOf(userId: number) {
  const { result } = renderApiHook(server, useCover, { as: userId })
  await waitFor(() => expect(result.current.data).toBeTruthy())
  return getMonthlyCosts(result.current.data!)
}

test.each([
  [101, { fixedEmployeeCost: 8920, optionEmployeeCost: 2250 }, 5280],
  [102, { fixedEmployeeCost: 8920, optionEmployeeCost: 2250 }, 5280],
  [158, { fixedEmployeeCost: 0, optionEmployeeCost: 0 }, 0],
])('the household of %i pays %o, and the company %i', async (userId, costs, company) => {
  const { base, ...found } = await costsOf(userId)
  expect(found).toMatchObject({ isFixedAmount: true, ...costs })
  expect(base.amount('participation', true)).toBe(company)
})

test('nobody shares the price of an unpaid leave', async () => {
  const leave = server.world.state(frUnpaidLeaves).all.find(({ owner }) => owner === 157)!
  leave.contract = { id: 1, isSigned: true, policyId: 457 }
  expect(await costsOf(157)).toMatchObject({ fixedEmployeeCost: 6200 })
})

test.each([
  ['welcome-discount', { fixedEmployeeCost: 7920, discountEnd: expect.any(String) }],
  ['salary-prices', { isFixedAmount: false, fixedEmployeeCost: 0 }],
])('the price after "%s"', async (name, costs) => {
  await server.control(`/fr/members/101/switches/${name}`)
  expect(await costsOf(101)).toMatchObject(costs)
})

test('a price list gives a line to each share of the company', async () => {
  const { sdk } = renderApiHook(server, () => null, { as: 101 })
  const pricing = await useContractCompanyPricingQuery.fetch(sdk, {
    contractId: createEmployers().lumen.contract.id,
  })
  const lines = (change: Partial<CompanyPricing['base']>, participation = {}) =>
    getParticipationLines({
      base: { ...pricing.base, ...change },
      participation: { ...pricing.participation, ...participation },
    }).map(({ name, percent }) => `${name} ${percent}`)
  const price = (totalCostInCents: number) => ({ isFixedAmount: true, totalCostInCents })

  expect(lines({})).toEqual(['primary 60', 'children 60'])
  expect(lines({ partner: price(0) }, { children: 33.333 })).toEqual([
    'primary 60',
    'partner 100',
    'children 33.333',
  ])
  expect(lines({ family: price(4000) }, { family: 12.5 })).toEqual(['primary 60', 'family 12.5'])
  const bySalary = { isFixedAmount: false, salaryRate: 1.5, totalCostInCentsMin: 3000 }
  expect(lines({ primary: bySalary }, { primary: 50 })).toEqual(['primary 50', 'children 60'])
})

const free = { startMonth: '2024-01-01', endMonth: '2024-01-01', freeMonth: true }
const winter = { startMonth: '2024-02-01', endMonth: '2024-03-01', freeMonth: false }
const autumn = { startMonth: '2024-10-01', endMonth: '2024-12-01', freeMonth: false }

test.each([
  ['no discount but a free month', '2024-01-15', '2024-01-01', [free], null],
  ['the first day of a discount', '2024-02-01T00:00', '2023-01-01', [autumn, winter], winter],
  ['the evening of its last day', '2024-03-31T22:00', '2023-01-01', [autumn, winter], winter],
  ['the day after', '2024-04-01T00:00', '2023-01-01', [autumn, winter], null],
  ['before the contract, with which it starts', '2023-12-01', '2024-02-01', [winter], winter],
  [
    'the contract’s first month, with a discount in its second',
    '2024-01-15',
    '2024-01-01',
    [free, winter],
    winter,
  ],
  ['the contract’s first month, with a later discount', '2024-01-15', '2024-01-01', [autumn], null],
])('%s', (_, now, startDate, discounts, expected) => {
  jest.useFakeTimers({ now: new Date(now) })
  expect(getCurrentNonFreeMonthDiscount(discounts, { startDate })).toBe(expected)
  jest.useRealTimers()
})
