import { personShape, type Gender, type Person } from '../common/person'
import { isSameId } from '../core/cache/keys'
import { convertObjectKeysToSnakeCase } from '../core/caseConversion'
import { forCurrentUser, mutation, query, url, wholeList, type Id } from '../core/endpoints'
import { isRefusal } from '../core/errors'
import { sendAndCheck, sendOrFind } from '../core/sendAndCheck'
import { QueryKeyTag } from './keys'

export type DependentKind = 'primary' | 'partner' | 'child'
export type CivilStatus = 'married' | 'not_married'

/** A person has two ids: an authorisation names this entry's, a claim or a booking the user's. */
export interface EsDependent {
  id: number
  type: DependentKind
  civilStatusWithPrimary: CivilStatus | null
  /** The number on the insurance card, once there is one. */
  zirMagneticCardNumber: string | null
  user: Person
}

const familyOf = (userId: Id | null) => url<EsDependent[]>`/users/${userId}/dependents`

/** The family, the member too. */
export const useUserDependentsQuery = forCurrentUser(
  query((userId: Id) => ({
    key: [QueryKeyTag.ProfileApi, 'useUserDependentsQuery', { userId }],
    get: familyOf(userId),
    // Without one of its rows, a child's claim would be made for the parent: somebody alone isn't asked for whom.
    shape: wholeList({
      id: 'number',
      type: 'string',
      'civilStatusWithPrimary?': 'string',
      'zirMagneticCardNumber?': 'string',
      user: personShape,
    }),
  })),
)

const refreshFamily = () => [[QueryKeyTag.ProfileApi, 'useUserDependentsQuery']]

export interface NewDependent {
  type: 'partner' | 'child'
  sex: Gender
  firstName: string
  lastName: string
  birthDate: string
  /** These two are a partner's only. */
  nif?: string
  civilStatusWithPrimary?: CivilStatus
}

export const useAddDependentMutation = mutation({
  ifLost: 'settled',
  send: (person: NewDependent, { api, userId }) =>
    sendOrFind(
      () => api.post(url<EsDependent>`/users/${userId}/dependents`, convertObjectKeysToSnakeCase(person)),
      async (failure) => {
        // Whoever was insured before is refused too, and the screen says so.
        if (isRefusal(failure)) return undefined
        const family = await api.get(familyOf(userId))
        return family.find(
          ({ user }) => user.firstName === person.firstName && user.birthDate === person.birthDate,
        )
      },
    ),
  refresh: refreshFamily,
  waits: true,
})

/** `dependentId` is the partner's user id. */
export const useInviteDependentMutation = mutation({
  ifLost: 'settled',
  send: (invitation: { dependentId: Id; inviteEmail: string }, { api, userId }) =>
    sendAndCheck(
      () => api.post(url`/users/${userId}/invite_dependent`, convertObjectKeysToSnakeCase(invitation)),
      // An earlier try may have gone to another address.
      async () =>
        (await api.get(familyOf(userId))).some(
          ({ user }) =>
            isSameId(user.id, invitation.dependentId) &&
            user.email?.toLowerCase() === invitation.inviteEmail.toLowerCase(),
        ),
    ),
  refresh: refreshFamily,
})

export const useEditPartnerCivilStatusMutation = mutation({
  ifLost: 'again',
  inTurn: 'civil-status',
  send: ({ userId, civilStatus }: { userId: Id; civilStatus: CivilStatus }, { api }) =>
    api.post(url`/users/${userId}/civil_status`, { civil_status_with_primary: civilStatus }),
  refresh: refreshFamily,
  waits: true,
})
