import { blake2b } from '@noble/hashes/blake2.js'
import { encodeText } from './bytes'
import { PASSWORD_HASH_ALG, PASSWORD_HASH_BYTES } from './constants'

export interface KeyAlgorithm {
  algorithm?: string
  iterations?: number
}

/** A hash derived any other way would open nothing and send the member into key recovery. */
export const canDerive = (settings: KeyAlgorithm | null | undefined): settings is Required<KeyAlgorithm> =>
  settings?.algorithm === PASSWORD_HASH_ALG && Boolean(settings.iterations)

export async function derivePasswordHashes(password: string, hashKey: string, settings: KeyAlgorithm) {
  if (!canDerive(settings)) throw new Error(`Unknown key algorithm ${settings.algorithm}`)

  const secret = encodeText(password)
  const salt = encodeText(hashKey)
  // WebCrypto runs natively; in script these rounds would freeze a phone for seconds.
  const current = await crypto.subtle.deriveBits(
    { name: 'PBKDF2', hash: 'SHA-256', salt, iterations: settings.iterations },
    await crypto.subtle.importKey('raw', secret, 'PBKDF2', false, ['deriveBits']),
    PASSWORD_HASH_BYTES * 8,
  )
  return {
    current: new Uint8Array(current),
    legacy: blake2b(secret, { dkLen: PASSWORD_HASH_BYTES, key: hashKey ? salt : undefined }),
  }
}
