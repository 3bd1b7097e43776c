import { LAST_COUNTRY_KEY } from '../country/countries'
import { TOKEN_TO_GIVE_UP_KEY } from '../notifications/pushRegistration'

/** The member whose data are on the phone; empty while they are being deleted. */
export const DATA_OWNER_KEY = 'DATA_OWNER'

/**
 * Sign-out deletes every stored key but these, whichever country wrote it. Nothing here may tell of a member.
 * A store's snapshot stays too, with only its `reducersIgnoringStoreReset`.
 */
const kept: (string | RegExp)[] = [
  /^@KivoMobile:/, // the tokens have their own removal, since a change of account keeps the new ones
  /^@\w+-mobile:locale$/,
  '@CommonMobile:deviceFingerprint',
  'COUNTRY',
  LAST_COUNTRY_KEY,
  DATA_OWNER_KEY,
  TOKEN_TO_GIVE_UP_KEY,
  /^(browser|secure):/, // where a page plays the phone and its keychain
]

export const isKeptAtSignOut = (key: string) =>
  kept.some((name) => (typeof name === 'string' ? name === key : name.test(key)))
