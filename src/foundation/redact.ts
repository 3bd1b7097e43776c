export const HIDDEN = 'REDACTED'

const SECRET = 'tokens?|password|password_?hash|secret|authorization|cookie|private_?key|jwt'
const SECRET_FIELD = new RegExp(`(${SECRET})$`, 'i')

/** Each matches a secret, with what comes before it as its first group. */
const SECRETS_IN_LINKS = [
  // "code" and "state" carry an identity provider's answer.
  new RegExp(`((?:^|[^\\w-])(?:[\\w-]*(?:${SECRET}|signature)|code|state|email)=)[^&#\\s"]+`, 'gi'),
  /(\/(?:password[-_]reset|reset[-_]password|[\w-]*(?:signup|invite|invitation|exempt|exemption|token))\/)[^/?#&\s"]+/gi,
  /(:\/\/)[^/?#\s@]+(?=@)/g,
]

/** Unlike decodeURIComponent it takes broken text. Names and separators are ASCII, so nothing more is needed. */
const decodeAscii = (text: string) =>
  text.replace(/%([0-7][\da-f])/gi, (_, hex: string) => String.fromCharCode(parseInt(hex, 16)))

function blank(text: string, layersLeft: number): string {
  const blanked = SECRETS_IN_LINKS.reduce((rest, secret) => rest.replace(secret, `$1${HIDDEN}`), text)
  const decoded = decodeAscii(blanked)
  if (decoded === blanked) return blanked
  // A link may hold another one, encoded. It stays encoded unless it has something to hide.
  const inner = layersLeft ? blank(decoded, layersLeft - 1) : HIDDEN
  return inner === decoded ? blanked : inner
}

/** A link, or any text that quotes one, without its credentials. It is never parsed, so a broken one is covered too. */
export const redactLink = (uri: string) => blank(uri, 5)

/**
 * An error's own facts aren't enumerable: as JSON it would be "{}". Of its other fields only codes are taken, since a
 * search kit's error holds the whole request. One with a status has the server's words, which may quote the member's.
 */
function factsOf(error: Error) {
  const { name, stack, cause, status, kivocode, code } = error as Error & Record<string, unknown>
  const message = status === undefined ? error.message : undefined
  const calls = message === undefined && error.message ? stack?.replace(error.message, '') : stack
  return { name, message, stack: calls, status, kivocode, code, ...(cause !== undefined && { cause }) }
}

function copy(value: unknown, parents: object[]): unknown {
  if (typeof value === 'string') return redactLink(value)
  if (typeof value !== 'object' || value === null || value instanceof Date) return value
  if (parents.includes(value)) return '[circular]'
  if (ArrayBuffer.isView(value)) return '[bytes]'

  const inner = (item: unknown) => copy(item, [...parents, value])
  if (Array.isArray(value)) return value.map(inner)

  return Object.fromEntries(
    Object.entries(value instanceof Error ? factsOf(value) : value).map(([name, item]) => [
      name,
      SECRET_FIELD.test(name) && item && item !== true ? HIDDEN : inner(item),
    ]),
  )
}

/** A plain copy of a log context or of an event's properties that is fit to leave the phone. */
export function redact(value: string): string
export function redact(value: Record<string, unknown> | Error): Record<string, unknown>
export function redact(value: Record<string, unknown> | undefined): Record<string, unknown> | undefined
export function redact(value: unknown): unknown
export function redact(value: unknown) {
  return copy(value, [])
}
