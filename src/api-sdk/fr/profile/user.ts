import { Logger } from '@/foundation/logger'
import { convertObjectKeysToSnakeCase, forCurrentUser, mutation, orNull, query, url } from '../../core'
import type { Id, RequestError } from '../../core'
import type { EnrollmentType } from '../enums/members'
import { QueryKeyTag } from '../keys'
import { addressShape, userShape, type User } from '../records/user'
import { beneficiariesUpdateByIpIdAction } from '../store/beneficiaries'
import { userUpdateAction } from '../store/resources'

const FAILED = 'Failed to make the user query'

/** Only what nobody expects is logged as an error. */
function logFailure(error: RequestError | undefined) {
  if (!error) Logger.warn(`${FAILED} [no error specified]`)
  else if (/^network request failed/i.test(error.message))
    Logger.info(`${FAILED} [network failure]`, { error })
  else if (error.kivocode === 206) Logger.info(`${FAILED} [token validation error]`)
  else if (error.kivocode === 301 || error.status === 429) {
    Logger.info(`${FAILED} [access blocked for too many attempts]`)
  } else Logger.error(FAILED, { error })
}

export const useUserQuery = query((userId: Id) => ({
  key: ['useUserQuery', { info: userId }],
  get: url<User>`/users/${userId}`,
  shape: userShape,
  onFailure: logFailure,
}))

export const useCurrentUserQuery = forCurrentUser(useUserQuery)

/** For screens behind the gate, which waits for the user. */
export function useCurrentUser() {
  const { data } = useCurrentUserQuery()
  if (!data) throw new Error('No current user')
  return data
}

export const useAddressQuery = query((userId: Id) => ({
  key: ['useAddressQuery', 'address', { userId }],
  get: url<Pick<User, 'id' | 'address'>>`/users/${userId}`,
  expands: ['address'],
  shape: { id: 'number', 'address?': addressShape },
  pick: (user) => user.address,
  pickedShape: orNull(addressShape),
}))

export const useUserIntercomProPersoIdQuery = query((userId: Id) => ({
  key: ['useUserIntercomProPersoIdQuery', { userId }],
  get: url<string>`/users/${userId}/intercom_id_with_pro_perso`,
  shape: 'string',
}))

interface UserUpdate {
  userId: Id
  data: Partial<User>
  insuranceProfileId?: Id
}

export const useUpdateUserMutation = mutation({
  ifLost: 'again',
  inTurn: 'user',
  async send({ userId, data, insuranceProfileId }: UserUpdate, { api, dispatch }) {
    const path = url<User & { type?: EnrollmentType | null }>`/users/${userId}`
    const user = await api.patch(path, convertObjectKeysToSnakeCase(data))
    if ((user.type ?? 'primary') === 'primary') dispatch(userUpdateAction(data))
    if (insuranceProfileId) dispatch(beneficiariesUpdateByIpIdAction({ insuranceProfileId, update: data }))
    return user
  },
  refresh: 'all',
  waits: true,
})

export const useEnableTelemedecineForUserMutation = mutation({
  ifLost: 'again',
  async send({ userId }: { userId?: Id | null }, { api, dispatch }) {
    if (!userId) {
      throw new Error(
        'useEnableTelemedecineForUserMutation mutation function was called with an invalid user id',
      )
    }
    await api.post('/users/enable_telemedicine', { id: userId })
    dispatch(userUpdateAction({ hasConsentedSsnForTelemedicinePartnership: true }))
  },
  refresh: () => [[QueryKeyTag.ProfileApi]],
})
