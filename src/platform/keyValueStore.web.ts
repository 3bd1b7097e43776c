import type { KeyValueStore } from './keyValueStore'

// In the clear: the browser build serves the made-up members of the local server.
export const keyValueStore: KeyValueStore = {
  get: (key) => localStorage.getItem(key),
  set: (key, value) => localStorage.setItem(key, value),
  remove: (key) => localStorage.removeItem(key),
  keys: () => Object.keys(localStorage),
}
