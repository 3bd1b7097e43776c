import { pagePrefix } from './pageGlobals'
import type { SecretName } from './secretNames'
import type { SecureStorage } from './secureStorage'

const keyOf = (name: SecretName) => `secure:${pagePrefix()}${name}`

// A page has no keychain: this serves the made-up members of the local server.
export const secureStorage: SecureStorage = {
  get: async (name) => localStorage.getItem(keyOf(name)),
  set: async (name, value) => localStorage.setItem(keyOf(name), value),
  remove: async (name) => localStorage.removeItem(keyOf(name)),
}
