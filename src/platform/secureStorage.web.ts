import type { SecureStorage } from './secureStorage'

// A page has no keychain: this serves the made-up members of the local server.
export const secureStorage: SecureStorage = {
  get: async (name) => localStorage.getItem(`secure:${name}`),
  set: async (name, value) => localStorage.setItem(`secure:${name}`, value),
  remove: async (name) => localStorage.removeItem(`secure:${name}`),
}
