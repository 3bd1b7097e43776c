import { useCallback } from 'react'
import { useDependentsQuery } from '@/api-sdk/be/family'
import type { BeDependent } from '@/api-sdk/be/records/family'
import type { BookedForUser } from '@/api-sdk/clinic/bookingRecords'
import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { peopleToActFor } from '../../../member/forWhom'

const childrenOf = (family: BeDependent[]): BookedForUser[] =>
  family
    .filter(({ type }) => type === 'child')
    .map(({ user: { id, firstName, lastName, birthDate } }) => ({
      appUserId: String(id),
      firstName,
      lastName,
      birthDate: birthDate ?? undefined,
    }))

/** The member's children. A grown-up child, who acts for nobody else, has none on the policy. */
export function useUsersToBookFor() {
  const userId = useCurrentUserId()
  const select = useCallback(
    (family: BeDependent[]) =>
      childrenOf(peopleToActFor(userId, family).filter(({ user }) => !isSameId(user.id, userId))),
    [userId],
  )
  return useDependentsQuery({}, { select })
}
