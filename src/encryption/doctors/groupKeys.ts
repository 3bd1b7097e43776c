// Called by doctors' clients only: it opens the private key that the doctors' group shares.
import { use, useCallback, useEffect, useSyncExternalStore } from 'react'
import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { EncryptionContext } from '../EncryptionProvider'
import { useEncryptionDoctorGroupKeysQuery, type DoctorGroupRecord } from '../endpoints'
import type { Keyring } from '../keyring'
import { useEncryptionKeys } from '../memberKeys/useEncryptionKeys'
import { until } from '../until'
import { openGroupKeys } from './envelopes'

const KEY_WAIT_MS = 30_000
export const GROUP_KEY = useEncryptionDoctorGroupKeysQuery.getKey(true)

/** A failure leaves the mark, so nothing is tried again before the keyring is cleared. */
async function open(keyring: Keyring, record: DoctorGroupRecord, doctor: CryptoKeyPair) {
  keyring.update({ isOpeningDoctorGroup: true })
  try {
    keyring.update({ doctorGroupKeys: await openGroupKeys(record, doctor), isOpeningDoctorGroup: false })
  } catch (error) {
    Logger.error('useEncryptionDoctorGroupKeys.decryptKeys', { error })
  }
}

export function useEncryptionDoctorGroupKeys() {
  const { queryClient } = useApiSdk()
  const keyring = use(EncryptionContext)
  const { getEncryptionKeys: getDoctorKeys } = useEncryptionKeys()
  const { memberKeys, doctorGroupKeys, isOpeningDoctorGroup } = useSyncExternalStore(
    keyring.subscribe,
    keyring.get,
  )
  const isSignedIn = useCurrentUserId() !== null
  const { data: record } = useEncryptionDoctorGroupKeysQuery(
    isSignedIn && !doctorGroupKeys && !isOpeningDoctorGroup,
  )

  useEffect(() => {
    // Asked of the keyring, since another use may have begun in this same commit.
    const held = keyring.get()
    const isNew = record && record.updatedAt !== held.doctorGroupKeys?.updatedAt
    if (memberKeys && isNew && !held.isOpeningDoctorGroup) void open(keyring, record, memberKeys)
  }, [keyring, record, memberKeys, isOpeningDoctorGroup])

  const getEncryptionKeys = useCallback(async () => {
    // This also tries again when the doctor's own keys could not be read before.
    if (!(await getDoctorKeys())) throw new Error('Unable to get user encryption keys.')
    // A change of the group is in the cache at once, and its keys a moment later: the former are out of date.
    const current = () => {
      const keys = keyring.get().doctorGroupKeys
      const version = queryClient.getQueryData<DoctorGroupRecord>(GROUP_KEY)?.updatedAt
      return keys?.updatedAt === version ? keys : undefined
    }
    // After a sign-out no keys will come.
    await until(() => !!current() || !!keyring.get().isCleared, KEY_WAIT_MS)
    return current()
  }, [keyring, queryClient, getDoctorKeys])

  return { getEncryptionKeys }
}
