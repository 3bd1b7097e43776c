// Called by doctors' clients only: a doctor of the group takes colleagues in, or removes them.
import { mutation, url, type Id, type Tools } from '@/api-sdk/core'
import { DOCTOR_GROUP, type DoctorGroupRecord } from '../endpoints'
import type { KeysRecord } from '../memberKeys/keysRecord'
import { renewKeyEncryptionKey, wrapForDoctor, type DoctorGroupKeys } from './envelopes'
import { GROUP_KEY, useEncryptionDoctorGroupKeys } from './groupKeys'

type GetKeys = () => Promise<DoctorGroupKeys | undefined>

/** The answer of a change takes the place of the cached record, and the group's keys are opened anew from it. */
const useSendChange = mutation({
  ifLost: 'unknown',
  async send(prepare: (api: Tools['api']) => Promise<object>, { api, cache }) {
    const change = await prepare(api)
    const keep = (record: DoctorGroupRecord) => cache.setQueryData(GROUP_KEY, record)
    try {
      return keep(await api.patch(DOCTOR_GROUP, change))
    } catch (error) {
      // A change names the one before it, which may be a colleague's, or this one if its answer was lost. The query itself
      // rests while the group's keys are open.
      await api.get(DOCTOR_GROUP).then(keep, () => {})
      throw error
    }
  },
})

function useGroupChange<Variables>(
  prepare: (variables: Variables, getKeys: GetKeys, api: Tools['api']) => Promise<object>,
) {
  const { getEncryptionKeys } = useEncryptionDoctorGroupKeys()
  const { mutate, mutateAsync, ...state } = useSendChange()
  const prepared = (variables: Variables) => (api: Tools['api']) => prepare(variables, getEncryptionKeys, api)
  return {
    ...state,
    mutate: (variables: Variables) => mutate(prepared(variables)),
    mutateAsync: (variables: Variables) => mutateAsync(prepared(variables)),
  }
}

interface NewDoctor {
  appId: string
  appUserId: Id
  fullName: string
}

export const useEncryptionDoctorGroupAddMutation = () =>
  useGroupChange(async ({ appId, appUserId, fullName }: NewDoctor, getKeys, api) => {
    const doctor = await api.get(
      url<KeysRecord | null>`/encryption/public-key?app_id=${appId}&app_user_id=${appUserId}`,
    )
    if (!doctor) throw new Error('Unable to get keys to add another doctor to the group.')
    if (!doctor.userPublicKey) throw new Error('Missing public key for encryption user')
    const keys = await getKeys()
    if (!keys) throw new Error('Unable to get doctor keys to add another doctor to the group.')
    return {
      updated_at: keys.updatedAt,
      add_users: [
        {
          full_name: fullName,
          encryption_user_id: doctor.id,
          group_key_encryption_key_as_jwe: await wrapForDoctor(
            keys.keyEncryptionKeyAsJwk,
            doctor.userPublicKey,
          ),
        },
      ],
    }
  })

export interface DoctorGroupUser {
  appId: string
  appUserId: Id
  encryptionUserId: string
  userPublicKey: string
}

interface Removal {
  encryptionGroup: { users: readonly DoctorGroupUser[] }
  /** Each as its `appId`, a hyphen and its `appUserId`. */
  removeUsers: ReadonlySet<string>
}

/** The doctors who stay get a new key-encryption key: the former one no longer opens anything. */
export const useEncryptionDoctorGroupDelMutation = () =>
  useGroupChange(async ({ encryptionGroup: { users }, removeUsers }: Removal, getKeys) => {
    const leaves = ({ appId, appUserId }: DoctorGroupUser) => removeUsers.has(`${appId}-${appUserId}`)
    // With nobody left, no one could ever open the group's private key again.
    if (users.every(leaves)) throw new Error('Unable to remove every doctor of the group.')
    const keys = await getKeys()
    if (!keys) throw new Error('Unable to get doctor keys to remove doctors from the group.')
    const renewed = await renewKeyEncryptionKey(keys.privateKeyAsPKCS8)
    return {
      updated_at: keys.updatedAt,
      update_users: await Promise.all(
        users
          .filter((user) => !leaves(user))
          .map(async ({ encryptionUserId, userPublicKey }) => ({
            encryption_user_id: encryptionUserId,
            group_key_encryption_key_as_jwe: await wrapForDoctor(
              renewed.keyEncryptionKeyAsJwk,
              userPublicKey,
            ),
          })),
      ),
      delete_users: users
        .filter(leaves)
        .map(({ encryptionUserId }) => ({ encryption_user_id: encryptionUserId })),
      private_key_as_jwe: renewed.privateKeyAsJwe,
    }
  })
