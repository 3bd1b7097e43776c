import { APP_SCHEMES } from '@/platform/linkInbox'
import { links } from '@/platform/links'
import type { Country } from '../country/countries'
import { parseDeeplink, WRAPPER_HOST } from './parseDeeplink'

/** Opens one of our links inside the app, and any other outside. False when it is unsafe or nothing opens it. */
export function openLink(url: string, country?: Country) {
  const deeplink = parseDeeplink(url, country)
  if (!deeplink) return links.open(url)
  return links.open(`${APP_SCHEMES[deeplink.country]}://${WRAPPER_HOST}?url=${encodeURIComponent(url)}`)
}
