/*
 * Feeds lists of user states, then policies with exemptions, to the status functions. The table
 * checks the status, whether the cover has ended and the right to a card together, since the three
 * can differ for the same states.
 */
import { day } from '@local-server/http'
import type { UserState } from '@/api-sdk/fr/records/user'
import {
  getCoverageStatus,
  getMultiStatesCoverageStatusDetailed,
  hasAccessToTpCardMultiStates,
} from './coverageStatus'

/**
 * Neither active nor dated by default, so a case shows just the fields that decide it.
 */
const state = (fields: Partial<UserState>) =>
  ({ type: 'employee', isActive: false, startDate: null, endDate: null, ...fields }) as const
const [active, future, past] = [
  state({ isActive: true }),
  state({ startDate: day(1) }),
  state({ endDate: day(-1) }),
]

// A state that ends today is neither active, upcoming nor over: its status is undefined, which
// counts as not ended but gives no card.
test.each([
  [[state({ type: 'exempted', isActive: true })], 'noCoverage', false, false],
  [[state({ endDate: day() })], undefined, true, false],
  [[future, active], 'active', true, true],
  [[active, state({ isActive: true, isAni: true })], 'activeWithAni', true, true],
  [[past, future], 'willStart', true, true],
  [[past], 'ended', false, false],
])('the states %j give %s', (states, coverageStatus, coverageNotEnded, hasCard) => {
  expect(getMultiStatesCoverageStatusDetailed(states)).toMatchObject({ coverageStatus, coverageNotEnded })
  expect(hasAccessToTpCardMultiStates(states)).toBe(hasCard)
})

test('a policy without dates has not ended, and only an ended exemption counts', () => {
  expect(getCoverageStatus({ id: 1 }, { id: 2 })).toMatchObject({
    policyNotEnded: true,
    policyActiveAniOrEnded: false,
    exemptionNotEnded: true,
  })
  // A null policy counts as none, so it isn't "not ended" either.
  expect(getCoverageStatus(null, { id: 2, isEnded: true })).toMatchObject({
    policyNotEnded: false,
    exemptionNotEnded: false,
  })
})
