/*
 * Checks whose children a contract's children are, on one family: either adult gets both, even the
 * one without a login, while Lina, a child who is herself the user, gets none.
 */
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { getOwnChildren } from './ownChildren'

const person = (firstName: string, type: Beneficiary['type'], userId?: number) =>
  ({ firstName, type, userId }) as unknown as Beneficiary
const family = [
  person('Inès', 'primary', 1),
  person('Paul', 'partner', 2),
  person('Lina', 'child', 3),
  person('Naël', 'child'),
]

test.each([
  ['the policy holder', 1, 'Lina Naël'],
  ['the partner', 2, 'Lina Naël'],
  ['a daughter with a login', 3, ''],
])('the children of %s', (_, userId, expected) => {
  const children = getOwnChildren(family, userId)
  expect(children.map(({ firstName }) => firstName).join(' ')).toBe(expected)
})
