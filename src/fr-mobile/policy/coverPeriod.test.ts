import { getCoverPeriod, isCoveredOn, isLeavingPolicy } from './coverPeriod'

const today = '2026-12-28'
const running = { startDate: '2022-01-01', endDate: null }
const ending = { startDate: '2022-01-01', endDate: '2026-12-31' }

test.each([
  ['a holder', running, undefined, '2022-01-01', undefined, 'running'],
  ['whoever begins today', { startDate: today }, undefined, today, undefined, 'running'],
  ['a new employee', { startDate: '2027-01-01' }, undefined, '2027-01-01', undefined, 'toCome'],
  ['a partner who joins later', running, { startDate: '2027-01-17' }, '2027-01-17', undefined, 'toCome'],
  ['a child who leaves first', ending, { endDate: '2026-12-28' }, '2022-01-01', '2026-12-28', 'running'],
  ['a child who has left', running, { endDate: '2026-12-27' }, '2022-01-01', '2026-12-27', 'over'],
  [
    'a child whose parent’s policy ends first',
    ending,
    { endDate: '2027-06-30' },
    '2022-01-01',
    '2026-12-31',
    'running',
  ],
  [
    'a partner whose addition was cancelled',
    running,
    { startDate: '2027-01-17', isCancelled: true },
    '2027-01-17',
    undefined,
    'over',
  ],
  [
    'a former employee',
    { ...running, maxAniEndOn: '2027-03-31' },
    undefined,
    '2022-01-01',
    '2027-03-31',
    'running',
  ],
  ['whose end has no day', { ...running, isEnded: true }, undefined, '2022-01-01', undefined, 'over'],
])('the cover of %s', (_, policy, person, firstDay, lastDay, state) => {
  expect(getCoverPeriod(policy, person, today)).toEqual({ firstDay, lastDay, state })
})

test.each([
  ['nobody has removed', running, null, false],
  ['is removed', running, '2026-12-31', true],
  ['is removed before the policy ends', ending, '2026-12-30', true],
  ['ends with the policy', ending, '2026-12-31', false],
])('a relative whom %s leaves it: %s', (_, policy, endDate, isLeaving) => {
  expect(isLeavingPolicy(policy, { endDate })).toBe(isLeaving)
})

test.each([
  ['who never joined', { isCancelled: true }, false],
  ['who leaves later', { endDate: '2026-12-30' }, true],
  ['who has left', { endDate: '2026-12-27' }, false],
])('whether a relative %s is covered on a day of the policy: %s', (_, person, isCovered) => {
  expect(isCoveredOn(today, ending, person)).toBe(isCovered)
})
