import { personShape, type Person } from '../common/person'
import { forCurrentUser, mutation, orElse, orFalse, query, url, type Id } from '../core/endpoints'
import { QueryKeyTag } from './keys'

export interface EsUser extends Person {
  /** The language in which the insurer writes to the member. */
  lang: string | null
  phone: string | null
  hasAccessToMeetingDoctors: boolean
}

/** What the member may see and do. */
export interface EsCapabilities {
  employee: boolean
  companyAdmin: boolean
  hasOnboarded: boolean
  /** The member is one of the insurer's own staff. */
  duDoziza: boolean
}

export const useUserQuery = query((userId: Id) => ({
  key: [QueryKeyTag.ProfileApi, 'useUserQuery', { userId }],
  get: url<EsUser>`/users/${userId}`,
  shape: { ...personShape, 'lang?': 'string', 'phone?': 'string', hasAccessToMeetingDoctors: orFalse },
}))

export const useCurrentUserQuery = forCurrentUser(useUserQuery)

export const useCapabilitiesQuery = forCurrentUser(
  query((userId: Id) => ({
    key: [QueryKeyTag.ProfileApi, 'useCapabilitiesQuery', { userId }],
    get: url<EsCapabilities>`/users/${userId}/capabilities?include_enrollments=false`,
    shape: {
      employee: orFalse,
      companyAdmin: orFalse,
      hasOnboarded: orElse('boolean', true),
      duDoziza: orFalse,
    },
  })),
)

/** It is refused once the member has finished signing up, which changes all that they may see. */
export const useResendInviteEmailMutation = mutation({
  ifLost: 'unknown',
  send: (userId: Id, { api }) => api.post(url`/users/${userId}/resend_invite_email`),
  refresh: 'all',
})

export const useEditPhoneNumberMutation = mutation({
  ifLost: 'again',
  inTurn: 'phone',
  send: ({ userId, phone }: { userId: Id; phone: string }, { api }) =>
    api.patch(url`/users/${userId}/profile`, { phone }),
  refresh: () => [[QueryKeyTag.ProfileApi]],
  waits: true,
})

/** Opens the member's account at the teleconsultation service. */
export const useAddAccessToMeetingDoctorsMutation = mutation({
  ifLost: 'again',
  send: (userId: Id, { api }) => api.post(url`/users/${userId}/add_access_to_meeting_doctors`),
  refresh: (userId) => [useUserQuery.getKey(userId)],
})
