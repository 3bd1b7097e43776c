/*
 * Checks `sightOf` from the member's side: whose setting it is, of which type, towards whom, and
 * whether it still holds.
 */
import type { PrivacySetting } from '@/api-sdk/common/privacy'
import { sightOf } from './settings'

/**
 * User and profile ids differ, so mixing them up makes a case fail.
 */
const member = { userId: 1, id: 11 }
const relative = { userId: 2, id: 12, firstName: 'Sam' }

/**
 * `by` makes the setting and `towards` is the profile it concerns; `false` stands for one taken
 * back.
 */
const setting = (by: typeof member, type: PrivacySetting['type'], towards: number, value = true) => ({
  userId: by.userId,
  insuranceProfileId: by.id,
  subjectInsuranceProfileId: towards,
  type,
  value,
})
const hides = setting(member, 'hides_insurance_data', 12)

// The last two cases swap the roles: neither setting may change what the member sees.
test.each([
  ['the member hides them', [hides], 'hidden'],
  ['they also refuse', [hides, setting(relative, 'forbids_access_to_insurance_data', 11)], 'cantShow'],
  ['a refusal was taken back', [setting(relative, 'forbids_access_to_insurance_data', 11, false)], 'visible'],
  ['they refuse somebody else', [setting(relative, 'forbids_access_to_insurance_data', 13)], 'visible'],
  ['the member refuses them', [setting(member, 'forbids_access_to_insurance_data', 12)], 'visible'],
  ['they hide the member', [setting(relative, 'hides_insurance_data', 11)], 'visible'],
])('a relative’s cares when %s', (_, settings, sight) =>
  expect(sightOf(relative, member, settings)).toBe(sight),
)
