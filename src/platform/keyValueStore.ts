import * as SecureStore from 'expo-secure-store'
import { createMMKV, type MMKV } from 'react-native-mmkv'

/** Synchronous texts by key. Any call may throw; the app goes through `storage`, which doesn't. */
export interface KeyValueStore {
  get(key: string): string | null
  set(key: string, value: string): void
  remove(key: string): void
  keys(): string[]
}

const KEY_ITEM = 'kivo.storage'
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_'

const randomText = (length: number) =>
  Array.from(crypto.getRandomValues(new Uint8Array(length)), (byte) => ALPHABET[byte % 64]).join('')

/** The file's name is kept with its key: when the key is lost a new file begins, and the old one is never opened. */
function openEncrypted() {
  const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }
  let item = SecureStore.getItem(KEY_ITEM, options)
  if (!item) {
    item = `kivo-${randomText(8)}:${randomText(32)}`
    SecureStore.setItem(KEY_ITEM, item, options)
  }
  const [id = '', encryptionKey] = item.split(':')
  return createMMKV({ id, encryptionKey, encryptionType: 'AES-256' })
}

let opened: MMKV | undefined
const file = () => (opened ??= openEncrypted())

export const keyValueStore: KeyValueStore = {
  get: (key) => file().getString(key) ?? null,
  set: (key, value) => file().set(key, value),
  remove: (key) => void file().remove(key),
  keys: () => file().getAllKeys(),
}
