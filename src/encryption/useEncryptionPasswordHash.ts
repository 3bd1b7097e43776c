import { useEffect, useState, useSyncExternalStore } from 'react'
import { authHelpers, useCamelCaseApi } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { canDerive, derivePasswordHashes } from './derivePasswordHashes'
import { KEY_ALGORITHM, KEYS, useEncryptionKeyAlgorithmQuery } from './endpoints'
import { fingerprintOf } from './memberKeys/keysRecord'
import { passwordHashes } from './passwordHashes'

const stored = {
  getPasswordHash: () => passwordHashes.get().current,
  getPasswordHashUsedForEncryption: () => passwordHashes.get().used,
  getPasswordHashLegacy: () => passwordHashes.get().legacy,
  savePasswordHashUsedForEncryption: passwordHashes.saveUsed,
  clearPasswordHashes: passwordHashes.clear,
}

/** Works signed out and without an `EncryptionProvider`. */
export function useEncryptionPasswordHash() {
  const api = useCamelCaseApi()
  const { data: algorithm } = useEncryptionKeyAlgorithmQuery()
  const [isRead, setIsRead] = useState(false)
  useSyncExternalStore(passwordHashes.subscribe, passwordHashes.get)

  useEffect(() => {
    // A failing storage must not keep anybody from signing in.
    void passwordHashes
      .load()
      .catch((error) => Logger.error('Could not read the password hashes', { error }))
      .then(() => setIsRead(true))
  }, [])

  return {
    ...stored,
    isReady: isRead && algorithm !== undefined,
    /** Call it once the server has accepted the password. */
    computeAndSavePasswordHash: (password: string, hashKey: string) =>
      passwordHashes.saveCurrent(async () => {
        const settings = algorithm ?? (await api.get(KEY_ALGORITHM))
        // Only doctors' messages need the hash: nobody is kept out of the app for its sake.
        if (!canDerive(settings)) {
          Logger.error('Unknown key algorithm', { settings })
          return undefined
        }
        // Without this answer the keys still open; only their recovery then takes another sign-in.
        const seen = authHelpers.loggedIn()
          ? api
              .get(KEYS)
              .then(fingerprintOf)
              .catch(() => undefined)
          : undefined
        return { ...(await derivePasswordHashes(password, hashKey, settings)), seen: await seen }
      }),
  }
}
