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
async function open(
  keyring: Keyring,
  record: DoctorGroupRecord,
  getDoctorKeys: () => Promise<CryptoKeyPair | undefined>,
) {
  keyring.update({ isOpeningDoctorGroup: true })
  try {
    const doctor = await getDoctorKeys()
    if (!doctor) throw new Error('Unable to get user encryption keys.')
    keyring.update({ doctorGroupKeys: await openGroupKeys(record, doctor), isOpeningDoctorGroup: false })
  } catch (error) {
    Logger.error('useEncryptionDoctorGroupKeys.decryptKeys', { error })
  }
}

export function useEncryptionDoctorGroupKeys() {
  const { queryClient } = useApiSdk()
  const keyring = use(EncryptionContext)
  const { getEncryptionKeys: getDoctorKeys } = useEncryptionKeys()
  const { doctorGroupKeys, isOpeningDoctorGroup } = useSyncExternalStore(keyring.subscribe, keyring.get)
  const isSignedIn = useCurrentUserId() !== null
  const { data: record } = useEncryptionDoctorGroupKeysQuery(
    isSignedIn && !doctorGroupKeys && !isOpeningDoctorGroup,
  )

  useEffect(() => {
    // Asked of the keyring, since another use may have begun in this same commit.
    const held = keyring.get()
    const isNew = record && record.updatedAt !== held.doctorGroupKeys?.updatedAt
    if (isNew && !held.isOpeningDoctorGroup) void open(keyring, record, getDoctorKeys)
  }, [keyring, record, isOpeningDoctorGroup, getDoctorKeys])

  const getEncryptionKeys = useCallback(async () => {
    // A change of the group is in the cache at once, and its keys a moment later: the former are out of date.
    const current = () => {
      const keys = keyring.get().doctorGroupKeys
      const version = queryClient.getQueryData<DoctorGroupRecord>(GROUP_KEY)?.updatedAt
      return keys?.updatedAt === version ? keys : undefined
    }
    await until(() => !!current(), KEY_WAIT_MS)
    return current()
  }, [keyring, queryClient])

  return { getEncryptionKeys }
}
