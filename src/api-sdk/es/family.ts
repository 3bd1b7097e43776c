import { personShape, type Person } from '../common/person'
import { forCurrentUser, query, url, type Id } from '../core/endpoints'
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
