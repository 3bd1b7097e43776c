// The store's copies of server records. Writes keep them up, but screens read the query cache, never these.
// What is synced or added comes with the server's snake_case keys; what is merged comes in camelCase.
import { isRecord, toSnakeCase } from '../../core/caseConversion'

export type Fields = Record<string, unknown>

/** A default record: the named fields, all null. */
export const blank = (names: string): Fields =>
  Object.fromEntries(
    names
      .trim()
      .split(/\s+/)
      .map((name) => [name, null]),
  )

/** Exactly the fields of `defaults`, each from the payload if it has a value there. No payload gives no fields. */
export function formatResourceFromBackend(payload: unknown, defaults: Fields): Fields {
  if (!isRecord(payload)) return {}
  const fields = Object.entries(defaults).map(([name, fallback]) => {
    const value = payload[toSnakeCase(name)] ?? null
    if (value === null) return [name, fallback]
    return [name, isRecord(value) && isRecord(fallback) ? formatResourceFromBackend(value, fallback) : value]
  })
  return Object.fromEntries(fields)
}

export const recordsOf = (list: unknown) => (Array.isArray(list) ? list.filter(isRecord) : [])

export const parseBackendResourceList = (list: unknown, defaults: Fields) =>
  recordsOf(list).map((item) => formatResourceFromBackend(item, defaults))
