import { useCallback } from 'react'
import { useDependentsQuery } from '@/api-sdk/be/family'
import type { BeDependent } from '@/api-sdk/be/records/family'
import type { BookedForUser } from '@/api-sdk/clinic/bookingRecords'
import { isSameId, useCurrentUserId } from '@/api-sdk/core'

const childrenOf = (family: BeDependent[]): BookedForUser[] =>
  family
    .filter(({ type }) => type === 'child')
    .map(({ user: { id, firstName, lastName, birthDate } }) => ({
      appUserId: String(id),
      firstName,
      lastName,
      birthDate: birthDate ?? undefined,
    }))

/** The member's children. A grown-up child has none on the policy. */
export function useUsersToBookFor() {
  const userId = useCurrentUserId()
  const select = useCallback(
    (family: BeDependent[]) =>
      family.some(({ type, user }) => type === 'child' && isSameId(user.id, userId))
        ? []
        : childrenOf(family),
    [userId],
  )
  return useDependentsQuery({}, { select })
}
