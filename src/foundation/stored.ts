import { useCallback, useMemo, useSyncExternalStore } from 'react'
import { storage } from './storage'

/** The value is absent until one is stored, and storing `undefined` deletes it. All users of a key see the same. */
export type Stored<Value> = [value: Value | undefined, setValue: (value: Value | undefined) => void]

export function useStoredString(key: string): Stored<string> {
  const text = useSyncExternalStore(storage.onChange, () => storage.getString(key))
  const setText = useCallback(
    (value: string | undefined) =>
      value === undefined ? storage.remove(key) : storage.setString(key, value),
    [key],
  )
  return [text ?? undefined, setText]
}

function useStoredJson<Value>(key: string, type: 'boolean' | 'number' | 'object'): Stored<Value> {
  const [text] = useStoredString(key)
  const value = useMemo(() => {
    const stored = text === undefined ? null : storage.getObject<Value>(key)
    return stored !== null && typeof stored === type ? stored : undefined
  }, [key, text, type])
  const setValue = useCallback((next: Value | undefined) => storage.setObject(key, next), [key])
  return [value, setValue]
}

export const useStoredBoolean = (key: string) => useStoredJson<boolean>(key, 'boolean')
export const useStoredNumber = (key: string) => useStoredJson<number>(key, 'number')
export const useStoredObject = <Value extends object>(key: string) => useStoredJson<Value>(key, 'object')
