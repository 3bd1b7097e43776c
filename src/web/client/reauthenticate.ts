import { Logger } from '@/foundation/logger'

/** The sign-in page leads back to where the member was. */
export function signInAddress({ pathname, search, hash }: Pick<Location, 'pathname' | 'search' | 'hash'>) {
  const email = new URLSearchParams(search).get('email')
  const next = encodeURIComponent(pathname + search + hash)
  return `/login?nextLocation=${next}${email ? `&email=${encodeURIComponent(email)}` : ''}`
}

export function reauthenticate() {
  // Not where from: an address can tell of the member's health.
  Logger.info('redirecting to auth')
  location.replace(signInAddress(location))
}
