import { useDependentsQuery } from '@/api-sdk/be/family'
import type { BeDependent } from '@/api-sdk/be/records/family'
import type { BookedForUser } from '@/api-sdk/clinic/bookingRecords'

const childrenOf = (family: BeDependent[]): BookedForUser[] =>
  family
    .filter(({ type }) => type === 'child')
    .map(({ user: { id, firstName, lastName, birthDate } }) => ({
      appUserId: String(id),
      firstName,
      lastName,
      birthDate: birthDate ?? undefined,
    }))

/** The member's children. */
export const useUsersToBookFor = () => useDependentsQuery({}, { select: childrenOf })
