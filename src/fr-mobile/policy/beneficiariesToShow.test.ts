/*
 * Checks whose cares a member may see, as the household, the privacy settings and the day vary.
 * The holder's view is tried with each setting, then a former partner's around his last day.
 */
import type { PrivacySetting } from '@/api-sdk/common/privacy'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { beneficiariesToShow } from './beneficiariesToShow'

/** The last is a teenager with a login. */
const household = ['primary', 'partner', 'child', 'child'].map(
  (type, index) =>
    ({ type, userId: 101 + index, insuranceProfileId: 201 + index, hasAccount: index !== 2 }) as Beneficiary,
)

/**
 * Profile ids are user ids plus 100, as in the household above: setting(102, type, 101) is set by
 * profile 202 towards profile 201.
 */
const setting = (userId: number, type: PrivacySetting['type'], towards: number) => [
  { userId, insuranceProfileId: userId + 100, subjectInsuranceProfileId: towards + 100, type, value: true },
]

// With unknown settings, 103 stays as a child without an account, while 104 has one and drops out.
test.each([
  ['nothing is set', [], [101, 102, 103, 104]],
  ['the settings are unknown', undefined, [101, 103]],
  ['he forbids it', setting(102, 'forbids_access_to_insurance_data', 101), [101, 103, 104]],
  ['she hides his', setting(101, 'hides_insurance_data', 102), [101, 103, 104]],
  ['she forbids him hers', setting(101, 'forbids_access_to_insurance_data', 102), [101, 102, 103, 104]],
])('whom the holder sees when %s', (_, settings, seen) => {
  expect(beneficiariesToShow(household, '101', settings).map(({ userId }) => userId)).toEqual(seen)
})

test('a former partner sees what the family had until he left, and then only his own', () => {
  const [holder, partner, ...children] = household
  // The end date itself still counts as covered, hence the two days on either side of the change.
  const family = [holder!, { ...partner!, endDate: '2026-03-31' }, ...children]
  const seenOn = (day: string) => beneficiariesToShow(family, 102, [], day).map(({ userId }) => userId)
  expect([seenOn('2026-03-31'), seenOn('2026-04-01')]).toEqual([[101, 102, 103, 104], [102]])
})
