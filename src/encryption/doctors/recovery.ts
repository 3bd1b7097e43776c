// Called by doctors' clients only: while one is open, members who have lost their device key get their messages back.
import { use, useEffect, useRef } from 'react'
import { convertObjectKeysToSnakeCase, mutation, query, url, useCurrentUserId, type Id } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { EncryptionContext } from '../EncryptionProvider'
import { wrapForDevice } from './envelopes'
import { useEncryptionDoctorGroupKeys } from './groupKeys'

const DOCTOR_KEYS_TO_RECOVER_INTERVAL = 60_000

/** A member's keys. As they wait, their private key is wrapped for a device key that is gone. */
interface MemberKeys {
  userId: Id
  devicePublicKey: string
  userPublicKey: string
  /** For the member's device and the doctors' group. */
  userSecretKeyAsJwe: string
}

export const useEncryptionKeysToRecoverQuery = query(() => ({
  key: ['useEncryptionKeysToRecoverQuery'],
  get: url<MemberKeys[]>`/encryption/keys-to-recover`,
  shape: [{ userId: 'id', devicePublicKey: 'string', userPublicKey: 'string', userSecretKeyAsJwe: 'string' }],
  saved: false,
  own: { refetchInterval: DOCTOR_KEYS_TO_RECOVER_INTERVAL, refetchIntervalInBackground: true },
}))

export const useEncryptionRecoveredKeysMutation = mutation({
  ifLost: 'again',
  send: (recovered: { keys: readonly MemberKeys[] }, { api }) =>
    api.post('/encryption/recovered-keys', convertObjectKeysToSnakeCase(recovered)),
  // After a failure, what still waits is taken up with the next look: at once, it would be sent without a pause.
  refresh: (_sent, _tools, error) => (error ? [] : [useEncryptionKeysToRecoverQuery.getKey()]),
})

export function useEncryptionAutomatedRecovery() {
  const keyring = use(EncryptionContext)
  const { getEncryptionKeys } = useEncryptionDoctorGroupKeys()
  const { data: waiting, dataUpdatedAt } = useEncryptionKeysToRecoverQuery({
    enabled: useCurrentUserId() !== null,
  })
  /** By device key. The list still names members whose keys are on their way. */
  const handled = useRef(new Set<string>())
  const { mutate: send } = useEncryptionRecoveredKeysMutation({
    onError: (_error, { keys }) => keys.forEach((one) => handled.current.delete(one.devicePublicKey)),
  })

  useEffect(() => {
    async function recover(members: MemberKeys[]) {
      const group = await getEncryptionKeys()
      if (!group) throw new Error('Unable to get doctor keys for automated recovery.')
      const recovered: MemberKeys[] = []
      for (const member of members) {
        const { userId, devicePublicKey, userPublicKey } = member
        if (keyring.get().isCleared || handled.current.has(devicePublicKey)) continue
        handled.current.add(devicePublicKey)
        try {
          Logger.info(`Processing recovery for user: ${userId}`)
          const userSecretKeyAsJwe = await wrapForDevice(member.userSecretKeyAsJwe, devicePublicKey, group)
          recovered.push({ userId, devicePublicKey, userPublicKey, userSecretKeyAsJwe })
          // The next doctor who signs in here takes it up.
          if (keyring.get().isCleared) return void handled.current.delete(devicePublicKey)
          // Each request repeats the keys before, so one that is lost costs nobody their turn.
          send({ keys: [...recovered] })
          Logger.info(`Recovery sucessfully processed for user: ${userId}`)
        } catch (error) {
          Logger.error('Failed to recover keys for user', { error, userId })
        }
      }
    }
    if (waiting?.length)
      recover(waiting).catch((error) => Logger.error('Could not recover the keys of members', { error }))
  }, [keyring, waiting, dataUpdatedAt, getEncryptionKeys, send])
}
