import { APP_SCHEMES } from '@/platform/linkInbox'
import { Logger } from '@/foundation/logger'
import { isCountry, type Country } from '../country/countries'
import { SUPPORTED_DEEPLINKS, type SupportedDeeplink } from './supportedDeeplinks'

/** The host of a scheme link that only carries another link, in its parameter "url". */
export const WRAPPER_HOST = 'force-open-link'

export interface ParsedDeeplink extends SupportedDeeplink {
  path: string
  searchParams: URLSearchParams
  hash: string
  uri: string
  /** The country that the link itself names. */
  forceCountry?: Country
}

function toUrl(uri: string, country?: Country) {
  try {
    if (/^\s*[a-z][a-z\d+.-]*:/i.test(uri)) return new URL(uri)
    if (country) return new URL(uri, `${APP_SCHEMES[country]}://`)
    // Without its text, which may be a path that names an illness.
    Logger.error('Cannot parse deeplink, country is required when specific schema')
  } catch {
    // The parser's message quotes the link.
    Logger.error('Error during uri parsing')
  }
  return null
}

// The protocol counts for hosts too: "javascript://<our host>/…" is no link of ours.
const fits = ({ type, link }: SupportedDeeplink, { protocol, host }: URL) =>
  type === 'scheme' ? protocol === `${link}:` : /^https?:$/.test(protocol) && host === link

/** Null for whatever isn't one of our links. With a country, a bare path counts as a link in its scheme. */
export function parseDeeplink(uri: string, country?: Country): ParsedDeeplink | null {
  const url = toUrl(uri, country)
  const rows = url ? SUPPORTED_DEEPLINKS.filter((row) => fits(row, url)) : []
  if (!url || !rows.length) return null

  const { host, pathname, searchParams, hash, href } = url
  const inner = searchParams.get('url')
  if (host === WRAPPER_HOST && inner) return parseDeeplink(inner, country)

  // Countries may share a scheme. Their links then name the one that is meant, as in "ca/login", whichever app gets them.
  // A short link names it by its host.
  const meant = rows.find((row) => row.country !== country && (row.type === 'branch' || row.country === host))
  const named = searchParams.get('country') ?? meant?.country
  const forceCountry = isCountry(named) ? named : undefined
  // Another country's scheme is understood only when the link says which country it is for.
  const own = rows.find((row) => row.type !== 'scheme' || !country || row.country === country)
  const row = own ?? (forceCountry && rows[0])
  if (!row) return null

  const path = row.type === 'scheme' && host ? `/${host}${pathname}` : pathname
  return { ...row, path: path.replace(/(.)\/$/, '$1'), searchParams, hash, uri: href, forceCountry }
}
