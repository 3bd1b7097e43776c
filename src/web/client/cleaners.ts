import { isKeptAtSignOut } from '@/shared/common-mobile/session/keptAtSignOut'
import * as storageKeys from './storageKeys'

// An item stays when its name begins with one of these.
const keptCookies = [
  '__cfduid',
  'intercom-id-',
  'intercom-session-',
  '_pk_id',
  '_pk_ses',
  '_pk_cvar',
  'app_id',
  'ppms_privacy_',
  'stg_',
  'kivo_partner_code',
  'anonymous_tracking_id',
]
const keptLocally = [
  ...Object.values(storageKeys),
  'acceptedCookiesAt',
  'refusedCookiesAt',
  'authToken',
  'refreshToken',
  'tokenPayload',
  'growthMetrics',
  'redux',
  'algoliasearch-client-js',
  'intercom-state',
  'debug',
  'ppms_',
]
const keptInSession = ['referringPartner', 'referringUserToken', 'intercom.played-notifications']

const isOneOf = (kept: string[]) => (name: string) => kept.some((beginning) => name.startsWith(beginning))

/** The cookies that a script can see. */
export function deleteCookies() {
  for (const cookie of document.cookie.split('; ')) {
    const [name = ''] = cookie.split('=')
    if (name && !isOneOf(keptCookies)(name)) document.cookie = `${name}=; path=/; max-age=0`
  }
}

function deleteStorage(storage: Storage, isKept: (name: string) => boolean) {
  // All names first, since each removal moves the others up.
  const names = Array.from({ length: storage.length }, (_, index) => storage.key(index))
  for (const name of names) if (name !== null && !isKept(name)) storage.removeItem(name)
}

export function deleteStorages() {
  // The app may run in the same browser. What it keeps, its server can't give back.
  deleteStorage(localStorage, (name) => isOneOf(keptLocally)(name) || isKeptAtSignOut(name))
  deleteStorage(sessionStorage, isOneOf(keptInSession))
}
