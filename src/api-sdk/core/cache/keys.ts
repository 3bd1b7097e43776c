import type { QueryKey } from '@tanstack/react-query'
import { isRecord } from '../caseConversion'
import type { Id } from '../url'

// Up to 15 digits, which a number holds exactly. "007" is not the id 7.
const WHOLE_NUMBER = /^(0|[1-9]\d{0,14})$/

function normalize(part: unknown): unknown {
  if (typeof part === 'string') return WHOLE_NUMBER.test(part) ? Number(part) : part
  if (Array.isArray(part)) return part.map(normalize)
  if (!isRecord(part)) return part
  return Object.fromEntries(Object.entries(part).map(([name, value]) => [name, normalize(value)]))
}

/** A link gives the id "9008" and an answer gives 9008: both must name one entry. */
export const normalizeKey = (key: QueryKey) => normalize(key) as QueryKey

export const isSameId = (one: Id | null | undefined, other: Id | null | undefined) =>
  normalize(one) === normalize(other)
