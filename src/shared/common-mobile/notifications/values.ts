// A notification's fields are whatever its sender wrote. Each reader gives nothing for a value that doesn't fit.

export type Fields = Record<string, unknown>

export const asText = (value: unknown) =>
  (typeof value === 'string' && value) || typeof value === 'number' ? String(value) : undefined

/** Ids travel as text, while the records hold numbers. */
export const asId = (value: unknown) =>
  /^[1-9]\d{0,14}$/.test(asText(value) ?? '') ? Number(value) : undefined

/** A record, or the JSON text of one. */
export function asFields(value: unknown): Fields | undefined {
  try {
    const read: unknown = typeof value === 'string' ? JSON.parse(value) : value
    return read && typeof read === 'object' && !Array.isArray(read) ? (read as Fields) : undefined
  } catch {
    return undefined
  }
}
