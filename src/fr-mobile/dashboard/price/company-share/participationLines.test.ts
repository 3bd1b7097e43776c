import { createEmployers } from '@local-server/fr/employers'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useContractCompanyPricingQuery, type CompanyPricing } from '@/api-sdk/fr/insurance/contractPricing'
import { getParticipationLines } from './participationLines'

const server = withLocalServer()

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
