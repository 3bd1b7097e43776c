import { useDependentsQuery } from '@/api-sdk/be/family'
import type { BeDependent } from '@/api-sdk/be/records/family'
import type { BookedForUser } from '@/api-sdk/clinic/bookingRecords'

function childrenOf(family: BeDependent[]): BookedForUser[] | undefined {
  const children = family
    .filter(({ type }) => type === 'child')
    .map(({ user: { id, firstName, lastName, birthDate } }) => ({
      appUserId: String(id),
      firstName,
      lastName,
      birthDate: birthDate ?? undefined,
    }))
  return children.length ? children : undefined
}

/** The member's children. Without any there is no list, and the booking doesn't ask whom it is for. */
export function useUsersToBookFor() {
  const { data, isLoading } = useDependentsQuery({}, { select: childrenOf })
  return { availableUsersToBookFor: data, isLoading }
}
