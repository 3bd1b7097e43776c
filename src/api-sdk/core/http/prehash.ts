import { blake2b } from '@noble/hashes/blake2.js'

/** What the server gets in place of a password: its keyed BLAKE2b digest of `length` bytes, in Base64. */
export function prehashPassword(password: string, key: Uint8Array, length: number) {
  const digest = blake2b(new TextEncoder().encode(password), { key, dkLen: length })
  return btoa(String.fromCharCode(...digest))
}
