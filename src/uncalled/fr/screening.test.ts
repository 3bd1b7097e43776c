/*
 * Checks that questions left unanswered count as false, and that the flags come in the result's
 * own order, not the profile's.
 */
import type { MedicalProfile } from '@/fr-mobile/dashboard/health/screening/survey/types'
import { getExtraObservations } from './screening'

test('only what the member has told of is observed', () => {
  const observed = (profile: MedicalProfile) =>
    Object.entries(getExtraObservations(profile, [])).flatMap(([name, isSo]) => (isSo ? [name] : []))
  expect(observed({})).toEqual([])
  expect(observed({ glasses: true, baby_concern_sleep: true })).toEqual([
    'babySleepIsAConcern',
    'isWearingGlasses',
  ])
})
