import { keyValueStore } from '@/platform/keyValueStore'
import { Logger } from './logger'

const listeners = new Set<(key: string) => void>()

/** What the disk refused to take or to delete. It still holds for this run of the app. */
const unsaved = new Map<string, string | null>()

function attempt<Result>(what: string, key: string, action: () => Result): Result | undefined {
  try {
    return action()
  } catch {
    // The error isn't logged: a parser's message quotes the stored text.
    Logger.warn(`Could not ${what} a stored value`, { key: key.split(/[[{]/)[0] })
    return undefined
  }
}

function read(key: string) {
  const get = () => attempt('read', key, () => keyValueStore.get(key))
  const value = get()
  // A second try, since a token that is missed once would leave a signed-in member without an id.
  return value === undefined ? get() : value
}

function write(key: string, value: string | null) {
  const save = () => {
    if (value === null) keyValueStore.remove(key)
    else keyValueStore.set(key, value)
    return true
  }
  // A second try, since a failed deletion would leave a member's data behind.
  if (attempt('write', key, save) || attempt('write', key, save)) unsaved.delete(key)
  else unsaved.set(key, value)
  for (const listener of listeners) listener(key)
}

/** The app's synchronous store, encrypted on phones. It never throws: a bad value costs that value only. */
export const storage = {
  /** False while the phone keeps it closed. */
  isOpen: () => read('COUNTRY') !== undefined,

  getString: (key: string): string | null => (unsaved.has(key) ? unsaved.get(key) : read(key)) ?? null,

  getObject<Value>(key: string): Value | null {
    const text = storage.getString(key)
    return text === null ? null : (attempt('parse', key, () => JSON.parse(text) as Value) ?? null)
  },

  setString: (key: string, value: string) => write(key, value),

  setObject(key: string, value: unknown) {
    const text = attempt('serialise', key, () => JSON.stringify(value) ?? null)
    if (text !== undefined) write(key, text)
  },

  remove: (key: string) => write(key, null),

  keys(prefix = ''): string[] {
    const list = () => attempt('list', prefix, () => keyValueStore.keys())
    const all = new Set([...(list() ?? list() ?? []), ...unsaved.keys()])
    return [...all].filter((key) => key.startsWith(prefix) && unsaved.get(key) !== null)
  },

  /** Returns the function that stops listening. */
  onChange(listener: (key: string) => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}
