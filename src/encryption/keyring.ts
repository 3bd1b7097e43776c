import { observable } from '@/foundation/observable'
import type { DoctorGroupKeys } from './doctors/envelopes'

export interface KeyringState {
  memberKeys?: CryptoKeyPair
  /** The hash of the password with which they were last sought. */
  soughtWith?: Uint8Array
  /** As PEM text, from the server's record. It is all that writing needs, also while the private key can't be opened. */
  memberPublicKey?: string
  doctorGroupPublicKey?: CryptoKey
  /** Only in a doctor's client. */
  doctorGroupKeys?: DoctorGroupKeys
  isOpeningDoctorGroup?: boolean
  /** The one key operation that may run. */
  lock?: Promise<void>
  /** The keys can't be opened with this hash: no new attempt before another password, or `recoveryCheckAt`. */
  decryptionFailed?: { passwordHash?: Uint8Array; recoveryCheckAt?: number }
  isCleared?: boolean
}

export type Keyring = ReturnType<typeof createKeyring>

/**
 * One member's keys and decrypted texts, in memory only. Once cleared it takes nothing more, so work that
 * ends after a sign-out has nowhere to leave its result; the next member gets a new keyring.
 */
export function createKeyring() {
  const state = observable<KeyringState>({})
  const texts = new Map<string, string>()

  return {
    get: state.get,
    subscribe: state.subscribe,
    update(change: KeyringState) {
      if (!state.get().isCleared) state.set({ ...state.get(), ...change })
    },
    clear() {
      texts.clear()
      state.set({ isCleared: true })
    },
    setInCache(key: string, text: string) {
      if (!state.get().isCleared) texts.set(key, text)
    },
    getFromCache: (key: string) => texts.get(key),
    removeFromCache: (key: string) => void texts.delete(key),
  }
}
