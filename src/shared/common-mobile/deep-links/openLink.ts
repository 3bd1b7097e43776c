import { APP_SCHEMES, linkInbox } from '@/platform/linkInbox'
import { links } from '@/platform/links'
import type { Country } from '../country/countries'
import { parseDeeplink, WRAPPER_HOST } from './parseDeeplink'

/** The link in the app's own scheme. Nothing when it isn't ours. */
function ownLink(url: string, asked?: Country) {
  const country = parseDeeplink(url, asked)?.country
  return country && `${APP_SCHEMES[country]}://${WRAPPER_HOST}?url=${encodeURIComponent(url)}`
}

/** Opens one of our links inside the app, and any other outside. False when it is unsafe or nothing opens it. */
export const openLink = (url: string, country?: Country) => links.open(ownLink(url, country) ?? url)

export function openNotifiedLink(url: string) {
  const uri = ownLink(url)
  if (uri) linkInbox.put({ uri, isFromApp: true, isNotified: true })
  else void links.open(url)
}
