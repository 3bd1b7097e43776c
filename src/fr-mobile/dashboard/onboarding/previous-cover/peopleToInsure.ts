import { isSameId, type Id } from '@/api-sdk/core'
import type { CoveredPerson } from '../../../pricing/household/employeeCosts'

/**
 * Whom the member could insure in their own company, out of the household that now covers them. The company's employee
 * comes first: it pays more for them. A grown-up child can't insure parents and siblings.
 */
export function peopleToInsure<Person extends CoveredPerson & { userId: Id }>(
  household: readonly Person[],
  memberId: Id,
): Person[] {
  const member = household.find(({ userId }) => isSameId(userId, memberId))
  if (!member) return []
  const others = member.type === 'child' ? [] : household.filter((person) => person !== member)
  return [
    { ...member, type: 'primary' },
    ...others.map((person): Person => (person.type === 'primary' ? { ...person, type: 'partner' } : person)),
  ]
}
