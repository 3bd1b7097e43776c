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
  const { data, refetch } = useEncryptionDoctorGroupKeysQuery(!isHeld)
  const pem = data?.publicKey

  const hold = useCallback(
    (publicKey: string) =>
      importPublicKey(publicKey).then(
        (doctorGroupPublicKey) => keyring.update({ doctorGroupPublicKey }),
        (error) => Logger.error('Could not import the doctor group public key', { error }),
      ),
    [keyring],
  )
  useEffect(() => {
    if (!isHeld && pem) void hold(pem)
  }, [hold, isHeld, pem])

  const getPublicKey = useCallback(async () => {
    // The request may have failed before, and the page that writes may have closed since: nothing else then asks.
    if (!keyring.get().doctorGroupPublicKey)
      void refetch({ cancelRefetch: false }).then((answer) => answer.data && hold(answer.data.publicKey))
    await until(() => !!keyring.get().doctorGroupPublicKey, KEY_WAIT_MS)
    return keyring.get().doctorGroupPublicKey
  }, [keyring, hold, refetch])

  return { getPublicKey }
}
