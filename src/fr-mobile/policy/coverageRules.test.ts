import { day } from '@local-server/http'
import {
  amendmentVersionedDocLink,
  contractVersionedDocLink,
  versionedDocLink,
  versionedDocLinkFromPrevoyanceContract,
  versionedDocumentLinkFromContractVersionId,
} from '@/api-sdk/fr/insurance/contractDocumentLinks'
import type { PolicyOptionSettings } from '@/api-sdk/fr/insurance/policies'
import {
  getGivenOptionPriceRules,
  getPolicyOptionContractOptionNumber,
  isOptionFlowEnabled,
} from './policyOptions'

const settings = (startDate: string, facts = {}) =>
  ({
    hasOption: true,
    policyOptionContract: { optionNumber: 2, startDate },
    contract: { options: [{ priceRules: { primaryPrice: 900, partnerPrice: 900, childPrice: 0 } }] },
    ...facts,
  }) as PolicyOptionSettings

test.each([
  [-300, -2, 2],
  [-300, 30, null],
  [30, 30, 2],
  [30, -2, null],
])('a policy from day %i with an option from day %i has option %s', (policy, option, expected) => {
  expect(getPolicyOptionContractOptionNumber({ startDate: day(policy) }, settings(day(option)))).toBe(
    expected,
  )
})

test('an option without a signed mandate, or whose last day has passed, pays nothing', () => {
  const policyOptionContract = { optionNumber: 2, startDate: day(-60), endDate: day(-1) }
  for (const facts of [{ hasOption: false }, { policyOptionContract }])
    expect(getPolicyOptionContractOptionNumber({ startDate: day(-300) }, settings(day(-2), facts))).toBeNull()
})

test.each([
  [1, null, true, true],
  [1, null, false, false],
  [1, { optionNumber: 2 }, true, false],
  [2, null, true, false],
])(
  'option %i of 2, with the upgrade %j to come, where upgrades are on: %s, leads into the option flow: %s',
  (optionNumber, upgrade, canUpgrade, expected) => {
    const member = { currentEnrollmentType: 'primary', lastEnrollmentType: 'primary' } as const
    const policy = { startDate: '2022-01-01', aniStartOn: null }
    const taken = {
      hasOption: true,
      policyOptionContract: { optionNumber, upgrade },
      contract: { numberOfOptions: 2 },
    }
    expect(isOptionFlowEnabled(member, policy, taken as PolicyOptionSettings, canUpgrade)).toBe(expected)
  },
)

test('no option number means the first option', () => {
  expect([0, null, 2].map((n) => getGivenOptionPriceRules(settings(day()), n)?.primaryPrice)).toEqual([
    900,
    900,
    undefined,
  ])
})

test('the address of a contract’s document follows its amendment and its version', () => {
  const contract = { id: 5, currentAmendment: { id: 9 } }
  expect(contractVersionedDocLink('h', 'terms', contract)).toBe('h/api/amendments/9/documents/terms')
  expect(contractVersionedDocLink('h', 'terms', contract, false)).toBe('h/api/contracts/5/documents/terms')
  expect(amendmentVersionedDocLink('h', 'terms', contract.currentAmendment)).toBe(
    'h/api/amendments/9/documents/terms',
  )
  expect(amendmentVersionedDocLink('h', 'terms', null)).toBeNull()
  expect(versionedDocumentLinkFromContractVersionId('terms', 7)).toBe(
    '/health_contract_versions/7/documents/terms',
  )
  expect(versionedDocLink('h', 'terms', null, 0)).toBe('h/doc/terms-0.pdf')
  expect(versionedDocLinkFromPrevoyanceContract('h', 'terms', { bundleVersion: '' })).toBeNull()
})
