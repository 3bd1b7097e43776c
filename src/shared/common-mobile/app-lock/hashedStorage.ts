import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js'
import type { PinCodeStorage } from './AppLockSettings'
import { pinCodeActions, type useLockStore } from './pinCodeSlice'

/** The keypad waits for this at every try. Stored hashes depend on it: a change would lock their owners out. */
const ITERATIONS = 100_000

async function hashOf(code: string, codeSalt: string) {
  const key = await crypto.subtle.importKey('raw', new TextEncoder().encode(code), 'PBKDF2', false, [
    'deriveBits',
  ])
  const recipe = {
    name: 'PBKDF2',
    hash: 'SHA-256',
    salt: new Uint8Array(hexToBytes(codeSalt)),
    iterations: ITERATIONS,
  }
  return new Uint8Array(await crypto.subtle.deriveBits(recipe, key, 256))
}

/** Takes as long wherever the two differ. */
const isSame = (a: Uint8Array, b: Uint8Array) =>
  a.reduce((difference, byte, index) => difference | (byte ^ (b[index] ?? 0)), a.length ^ b.length) === 0

/** Keeps a salted hash of the code in the slice `pinCode`, and never the code itself. */
export const hashedStorage = (store: ReturnType<typeof useLockStore>): PinCodeStorage => ({
  async save(code) {
    const codeSalt = bytesToHex(crypto.getRandomValues(new Uint8Array(16)))
    store.dispatch(
      pinCodeActions.updateState({ codeSalt, codeHash: bytesToHex(await hashOf(code, codeSalt)) }),
    )
  },
  async matches(code) {
    const { codeHash, codeSalt } = store.getState().pinCode
    return !!codeHash && !!codeSalt && isSame(await hashOf(code, codeSalt), hexToBytes(codeHash))
  },
  async remove() {
    store.dispatch(pinCodeActions.updateState({ codeHash: undefined, codeSalt: undefined }))
  },
})
