import { convertObjectKeysToSnakeCase, orElse, query, url, type Id, type Tools } from '@/api-sdk/core'
import type { KeyAlgorithm } from './derivePasswordHashes'
import { keysRecordShape, type KeysRecord } from './memberKeys/keysRecord'
import type { KeyServer } from './memberKeys/keyWork'

export interface DoctorGroupRecord {
  publicKey: string
  /** Only for members of the group. */
  privateKeyAsJwe?: string
  keyEncryptionKeyAsJwe?: string
  updatedAt?: string
}

export const KEYS = url<KeysRecord>`/encryption/keys`
export const DOCTOR_GROUP = url<DoctorGroupRecord>`/encryption/doctors-group`
export const KEY_ALGORITHM = url<KeyAlgorithm | null>`/encryption/key/algorithm`

export const useEncryptionKeysQuery = query((enabled: boolean) => ({
  key: ['useEncryptionKeysQuery'],
  get: KEYS,
  shape: keysRecordShape,
  ready: enabled,
  saved: false,
}))

export const useEncryptionDoctorGroupKeysQuery = query((enabled: boolean) => ({
  key: ['useEncryptionDoctorGroupKeysQuery'],
  get: DOCTOR_GROUP,
  shape: {
    publicKey: 'string',
    'privateKeyAsJwe?': 'string',
    'keyEncryptionKeyAsJwe?': 'string',
    'updatedAt?': 'string',
  },
  ready: enabled,
  saved: false,
}))

export const useEncryptionKeyAlgorithmQuery = query(() => ({
  key: ['useEncryptionKeyAlgorithmQuery'],
  get: KEY_ALGORITHM,
  // One that we can't read keeps nobody out either.
  shape: orElse({ 'algorithm?': 'string', 'iterations?': 'number' }, {}),
  saved: false,
  // The sign-in waits for this answer, and the parameters must never be guessed.
  own: { refetchInterval: ({ state }) => !state.data && 3000 },
}))

/** The encryption user id of an app's user. */
export const useEncryptionKeyByAppIdsQuery = query(
  ({ appId, appUserId }: { appId?: string | null; appUserId?: Id | null }) => ({
    key: ['useEncryptionKeyByAppIdsQuery', appUserId, appId],
    get: url<KeysRecord>`/encryption/public-key?app_id=${appId}&app_user_id=${appUserId}`,
    shape: keysRecordShape,
    pick: ({ id }) => id,
    saved: false,
  }),
)

export const createKeyServer = ({ api, cache }: Pick<Tools, 'api' | 'cache'>): KeyServer => ({
  getKeys: () => api.get(KEYS),
  getDoctorGroup: () => api.get(DOCTOR_GROUP),
  async updateKeys(update) {
    await api.patch(KEYS, convertObjectKeysToSnakeCase(update))
    void cache.invalidateQueries({ queryKey: useEncryptionKeysQuery.getKey(true) })
  },
})
