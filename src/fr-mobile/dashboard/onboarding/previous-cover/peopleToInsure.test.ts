import type { EnrollmentType } from '@/api-sdk/fr/enums/members'
import { peopleToInsure } from './peopleToInsure'

const person = (userId: number, type: EnrollmentType) => ({
  id: 100 + userId,
  userId,
  type,
  firstName: null,
  ssn: null,
  birthDate: null,
  isEnded: false,
})
const household = [person(1, 'primary'), person(2, 'partner'), person(3, 'child')]

test.each([
  ['a partner, with whoever covers them now', 2, ['2 primary', '1 partner', '3 child']],
  ['a grown-up child, alone', 3, ['3 primary']],
  ['nobody, for a stranger to the household', 4, []],
])('the new company could insure %s', (_, memberId, people) => {
  expect(peopleToInsure(household, memberId).map(({ userId, type }) => `${userId} ${type}`)).toEqual(people)
})

test('a partner who leaves the others comes alone, and with them when the policy ends', () => {
  const leaving = (ids: number[]) =>
    household.map((one) => ({ ...one, endDate: ids.includes(one.userId) ? '2026-03-31' : null }))
  const counts = [[2], [1, 2, 3]].map((ids) => peopleToInsure(leaving(ids), 2).length)
  expect(counts).toEqual([1, 3])
})
