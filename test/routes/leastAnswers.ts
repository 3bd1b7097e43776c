import { isRecord } from '@/api-sdk/core/caseConversion'
import * as checks from '@/api-sdk/core/cache/checks'
import type { AnyShape } from '@/api-sdk/core/shape'

/** Everybody has a name, and a member an address for mails, whatever the types allow. */
const isAlwaysThere = (field: string) => /name$|^email$/i.test(field)

/** A value with only what its shape demands: the least that the server promises. */
function leastOf(value: unknown, shape: AnyShape): unknown {
  if (typeof shape === 'string' || value === null || value === undefined) return value
  if (Array.isArray(shape)) return (value as unknown[]).map((row) => leastOf(row, shape[0] as AnyShape))
  if ('$' in shape) {
    if (shape.$ === 'wholeList') return leastOf(value, [shape.inner as AnyShape])
    // A flag or a list that is missing decides what shows at all, so those stay.
    const isText = shape.$ === 'orElse' && (shape.inner === 'string' || shape.inner === 'number')
    return isText ? shape.fallback : leastOf(value, shape.inner as AnyShape)
  }
  if (!isRecord(value)) return value
  const fields = shape as Record<string, AnyShape>
  const each = fields['*']
  if (each)
    return Object.fromEntries(Object.entries(value).map(([field, one]) => [field, leastOf(one, each)]))
  const kept = Object.entries(value).flatMap(([field, one]) => {
    if (isAlwaysThere(field)) return [[field, one]]
    return fields[field] ? [[field, leastOf(one, fields[field])]] : []
  })
  return Object.fromEntries(kept)
}

/** From `begin` on, every answer brings the least that is promised. */
export function withLeastAnswers() {
  let isOn = false
  const { checkFetched } = checks
  beforeEach(() => {
    isOn = false
    jest.spyOn(checks, 'checkFetched').mockImplementation((client, key, answer, shape, source) => {
      const whole = checkFetched<never>(client, key, answer, shape, source)
      return isOn ? (leastOf(whole, shape) as never) : whole
    })
  })
  return { begin: () => void (isOn = true) }
}
