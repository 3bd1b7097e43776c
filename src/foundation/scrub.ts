import { apiHosts } from '@/platform/settings'
import { HIDDEN, redact } from './redact'

const ADDRESS = /\b([a-z][a-z\d+.-]*):\/+([^\s"'<>\\]*)/gi
const QUERY = /(\/[^\s/?#"]*)[?#][^\s"]+/g
/** The number of a card, of an account or of a member's social security. */
const LONG_NUMBER = /\b(?:[a-z]{2})?\d(?:[ -]?\d){12,}\b/gi
/** A card's number that isn't a text. Moments in milliseconds are smaller. */
const LEAST_CARD = 1e13
/** Sentry keeps these parts of an address apart; a route's parameters may hold anything. */
const LEFT_OUT = new Set(['http.query', 'http.fragment', 'query_string', 'params'])

/** The names that reports give to our own script. */
const SCRIPT = 'app://'

const isOurs = (address: string) =>
  [SCRIPT, ...apiHosts].some((own) => address.startsWith(own) && /^([/?#]|$)/.test(address.slice(own.length)))

/** Where a link leads can name an illness, also on our own site. In an app's scheme even the host is part of the path. */
function cutAddress(address: string, scheme: string, rest: string) {
  if (isOurs(address)) return address
  const host = /^(https?|wss?)$/i.test(scheme) ? rest.replace(/[/?#].*/, '').replace(/.*@/, '') : ''
  return `${scheme}://${host}`
}

function clean(name: string, value: unknown) {
  if (LEFT_OUT.has(name)) return undefined
  if (typeof value === 'bigint') return String(value)
  if (typeof value === 'number' && value >= LEAST_CARD) return HIDDEN
  if (typeof value !== 'string') return value
  return value.replace(ADDRESS, cutAddress).replace(QUERY, '$1').replace(LONG_NUMBER, HIDDEN)
}

/**
 * Whatever leaves the phone for a service that watches the app passes here: logs, events, and what the kits gather by
 * themselves. It takes out credentials and long numbers, all queries, and of an address that isn't our API's all but
 * the host. It can't know a name or an illness, so don't write one into a log.
 */
export function scrub<Value>(value: Value): Value {
  const json = JSON.stringify(redact(value as unknown), clean)
  return json === undefined ? (undefined as Value) : JSON.parse(json)
}
