import { use, useCallback, useEffect, useSyncExternalStore } from 'react'
import { Logger } from '@/foundation/logger'
import { EncryptionContext } from './EncryptionProvider'
import { useEncryptionDoctorGroupKeysQuery } from './endpoints'
import { importPublicKey } from './keyPairs'
import { until } from './until'

const KEY_WAIT_MS = 30_000

export function useEncryptionDoctorGroupPublicKey() {
  const keyring = use(EncryptionContext)
  const isHeld = useSyncExternalStore(keyring.subscribe, () => !!keyring.get().doctorGroupPublicKey)
  const { data, isError, refetch } = useEncryptionDoctorGroupKeysQuery(!isHeld)
  const pem = data?.publicKey

  useEffect(() => {
    if (isHeld || !pem) return
    importPublicKey(pem).then(
      (doctorGroupPublicKey) => keyring.update({ doctorGroupPublicKey }),
      (error) => Logger.error('Could not import the doctor group public key', { error }),
    )
  }, [keyring, isHeld, pem])

  const getPublicKey = useCallback(async () => {
    // Whoever tries again after a bad connection shouldn't wait for a request that is over.
    if (isError) void refetch()
    await until(() => !!keyring.get().doctorGroupPublicKey, KEY_WAIT_MS)
    return keyring.get().doctorGroupPublicKey
  }, [keyring, isError, refetch])

  return { getPublicKey }
}
