import type { Scrub } from '@/platform/monitoring'
import { redact } from '@/foundation/redact'

const QUERY = /(\/[^\s/?#"]*)[?#][^\s"]+/g
/** Sentry keeps these parts of an address apart; a route's parameters may hold anything. */
const LEFT_OUT = new Set(['http.query', 'http.fragment', 'query_string', 'params'])

function clean(name: string, value: unknown) {
  if (LEFT_OUT.has(name)) return undefined
  if (typeof value === 'bigint') return String(value)
  return typeof value === 'string' ? value.replace(QUERY, '$1') : value
}

/** Monitoring gets no credentials, and no query at all: queries hold names and what a member searched for. */
export const scrub: Scrub = (value) => {
  const json = JSON.stringify(redact(value), clean)
  return json === undefined ? undefined : JSON.parse(json)
}
