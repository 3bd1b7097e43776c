import { isSameId, type Id } from '@/api-sdk/core'
import type { CoveredPerson } from '../../../pricing/household/employeeCosts'

/**
 * Whom the member could insure in their own company, out of the household that now covers them. The company's employee
 * comes first: it pays more for them. A grown-up child can't insure parents and siblings, and whoever leaves the others, as
 * after a separation, comes alone.
 */
export function peopleToInsure<Person extends CoveredPerson & { userId: Id; endDate?: string | null }>(
  household: readonly Person[],
  memberId: Id,
): Person[] {
  const member = household.find(({ userId }) => isSameId(userId, memberId))
  if (!member) return []
  const comesAlong = ({ endDate }: Person) => !member.endDate || endDate === member.endDate
  const others =
    member.type === 'child' ? [] : household.filter((person) => person !== member && comesAlong(person))
  return [
    { ...member, type: 'primary' },
    ...others.map((person): Person => (person.type === 'primary' ? { ...person, type: 'partner' } : person)),
  ]
}
