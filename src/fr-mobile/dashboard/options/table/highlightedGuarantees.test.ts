import { sampleCoverage } from '@local-server/fr/coverage/plan'
import type { HealthCoverage } from '@/api-sdk/fr/insurance/healthCoverage'
import { getHighlightedGuarantees } from './highlightedGuarantees'

const t = Object.assign(
  (key: string, values: object = {}) => [key.split('.').at(-1), ...Object.values(values)].join(' '),
  { rich: jest.fn(), list: jest.fn(), error: jest.fn(), fromServer: jest.fn() },
)
const textsOf = (coverage: HealthCoverage) =>
  Object.values(getHighlightedGuarantees(coverage, t)).map(({ guarantee }) => guarantee)
const sample = (option: number) => sampleCoverage({ language: 'en', option }, 1) as HealthCoverage

test('each option raises the guarantees that members compare', () => {
  expect([0, 1, 2].map((option) => textsOf(sample(option))[4])).toEqual([
    '€60 a night',
    '€100 a night',
    '€140 a night',
  ])
  expect(textsOf(sample(1))).toEqual([
    '220% of the BRSS',
    'perSession €40\nperYear 4',
    '€500 a pair',
    '450% of the BRSS',
    '€100 a night',
  ])
})

test('what a plan lacks reads as nothing, and sessions without a sum still have their limit', () => {
  const rule = { shortCode: 'ALTERNATIVE_MEDICINE', coverageRule: { countLimit: 4 } }
  expect(textsOf({})).toEqual(Array(5).fill('€0'))
  expect(textsOf({ rawGuarantees: [rule] })[1]).toBe('perYear 4')
})
