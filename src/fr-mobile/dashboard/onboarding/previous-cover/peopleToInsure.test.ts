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
