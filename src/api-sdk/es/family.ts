import { personShape, type Gender, type Person } from '../common/person'
import { convertObjectKeysToSnakeCase } from '../core/caseConversion'
import { forCurrentUser, mutation, query, url, type Id } from '../core/endpoints'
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

/** The family, the member too. */
export const useUserDependentsQuery = forCurrentUser(
  query((userId: Id) => ({
    key: [QueryKeyTag.ProfileApi, 'useUserDependentsQuery', { userId }],
    get: url<EsDependent[]>`/users/${userId}/dependents`,
    shape: [
      {
        id: 'number',
        type: 'string',
        'civilStatusWithPrimary?': 'string',
        'zirMagneticCardNumber?': 'string',
        user: personShape,
      },
    ],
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
  send: (person: NewDependent, { api, userId }) =>
    api.post(url<EsDependent>`/users/${userId}/dependents`, convertObjectKeysToSnakeCase(person)),
  refresh: refreshFamily,
  waits: true,
})

/** `dependentId` is the partner's user id. */
export const useInviteDependentMutation = mutation({
  send: (invitation: { dependentId: Id; inviteEmail: string }, { api, userId }) =>
    api.post(url`/users/${userId}/invite_dependent`, convertObjectKeysToSnakeCase(invitation)),
  refresh: refreshFamily,
})

export const useEditPartnerCivilStatusMutation = mutation({
  send: ({ userId, civilStatus }: { userId: Id; civilStatus: CivilStatus }, { api }) =>
    api.post(url`/users/${userId}/civil_status`, { civil_status_with_primary: civilStatus }),
  refresh: refreshFamily,
  waits: true,
})
