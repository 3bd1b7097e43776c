import { query, url, type Id } from '../core'

interface BookingMember {
  email?: string | null
  firstName?: string | null
  lastName?: string | null
}

/** What a booking needs of the member's record, which every country serves at this path. */
export const useBookingMemberQuery = query((userId: Id) => ({
  key: ['useBookingMemberQuery', { userId }],
  get: url<BookingMember>`/users/${userId}`,
  shape: { 'email?': 'string', 'firstName?': 'string', 'lastName?': 'string' },
  pick: ({ email, firstName, lastName }) => ({ email, firstName, lastName }),
  saved: false,
}))
