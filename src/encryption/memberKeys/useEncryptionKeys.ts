import { use, useCallback, useEffect, useSyncExternalStore } from 'react'
import { useApiSdk } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { EncryptionContext } from '../EncryptionProvider'
import { createKeyServer } from '../endpoints'
import { importPublicKey } from '../keyPairs'
import { passwordHashes } from '../passwordHashes'
import { loadMemberKeys } from './loadMemberKeys'

/**
 * Using it starts the work. `getEncryptionKeys` waits for that work, and gives nothing when it found no keys.
 * `getOwnPublicKey` waits too, and mostly has an answer even then.
 */
export function useEncryptionKeys() {
  const sdk = useApiSdk()
  const keyring = use(EncryptionContext)
  const { memberKeys, decryptionFailed } = useSyncExternalStore(keyring.subscribe, keyring.get)
  const { current: passwordHash } = useSyncExternalStore(passwordHashes.subscribe, passwordHashes.get)

  const getEncryptionKeys = useCallback(async () => {
    const { authHelpers } = sdk.rawApi
    // In superview the hash on this device is the staff's own: it must never touch the member's keys.
    if (authHelpers.superview || !authHelpers.loggedIn()) return undefined
    return loadMemberKeys({ keyring, hashes: passwordHashes, server: createKeyServer(createTools(sdk)) })
  }, [sdk, keyring])

  const getOwnPublicKey = useCallback(async () => {
    const keys = await getEncryptionKeys()
    const { memberPublicKey } = keyring.get()
    return keys?.publicKey ?? (memberPublicKey ? importPublicKey(memberPublicKey) : undefined)
  }, [getEncryptionKeys, keyring])

  useEffect(() => void getEncryptionKeys(), [getEncryptionKeys, passwordHash, decryptionFailed])

  const recoveryCheckAt = decryptionFailed?.recoveryCheckAt
  useEffect(() => {
    if (!recoveryCheckAt) return
    const timer = setTimeout(
      () => keyring.update({ decryptionFailed: undefined }),
      recoveryCheckAt - Date.now(),
    )
    return () => clearTimeout(timer)
  }, [keyring, recoveryCheckAt])

  return {
    getEncryptionKeys,
    getOwnPublicKey,
    hasKeys: memberKeys !== undefined,
    /** Only the password can bring the keys back to this phone, and a sign-in asks for it. */
    needsSignIn: decryptionFailed !== undefined && !recoveryCheckAt && !decryptionFailed.passwordHash,
  }
}
