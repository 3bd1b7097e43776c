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
  '@Kivo', // who is signed in, here and in the app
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

const isKept = (name: string, kept: string[]) => kept.some((beginning) => name.startsWith(beginning))

/** The cookies that a script can see. */
export function deleteCookies() {
  for (const cookie of document.cookie.split('; ')) {
    const [name = ''] = cookie.split('=')
    if (name && !isKept(name, keptCookies)) document.cookie = `${name}=; path=/; max-age=0`
  }
}

function deleteStorage(storage: Storage, kept: string[]) {
  // All names first, since each removal moves the others up.
  const names = Array.from({ length: storage.length }, (_, index) => storage.key(index))
  for (const name of names) if (name !== null && !isKept(name, kept)) storage.removeItem(name)
}

export function deleteStorages() {
  deleteStorage(localStorage, keptLocally)
  deleteStorage(sessionStorage, keptInSession)
}
