import type { Id } from '@/api-sdk/core'
import { LAST_COUNTRY_KEY } from '../country/countries'
import { TOKEN_TO_GIVE_UP_KEY } from '../notifications/pushRegistration'

/** The member whose data are on the phone; empty while they are being deleted. */
export const DATA_OWNER_KEY = 'DATA_OWNER'

/** Stored while a sign-in has its tokens, but not yet all that the signed-in screens need. */
export const UNFINISHED_SIGN_IN_KEY = 'UNFINISHED_SIGN_IN'

/** Whose unsent papers stay on the phone after an ending that they didn't ask for. */
export const UNSENT_OWNER_KEY = 'UNSENT_OWNER'

/** Where the clinic's chat keeps what hasn't left, as long as there is some. */
export const UNSENT_MESSAGES_KEY = 'UNSENT_MEDICAL_MESSAGES'

/** Where it keeps what is still being written. */
export const DRAFTS_KEY = 'MEDICAL_DRAFTS'

/** What outlasts a sign-out although it is a member's own: the server can't give it back. */
type KeptOfMember = 'unspent-payments' | 'progress' | 'cart' | 'paid-orders' | 'refusals'

/** Stored under its member's id, so it shows for nobody else. It must not tell what the member does or has. */
export const keyOfMember = (userId: Id, name: KeptOfMember) => `member[${userId}]:${name}`

/**
 * Sign-out deletes every stored key but these, whichever country wrote it. Nothing else here may tell of a member.
 * A store's snapshot stays too, with only its `reducersIgnoringStoreReset`.
 */
const kept: (string | RegExp)[] = [
  /^@KivoMobile:/, // the tokens have their own removal, since a change of account keeps the new ones
  /^@KivoWeb:/, // a web page in the same browser has a session of its own
  /^@\w+-mobile:locale$/,
  '@CommonMobile:deviceFingerprint',
  'COUNTRY',
  'APP_ICON_NAME_KEY', // the home screen goes on showing that icon, and the next member can change it
  LAST_COUNTRY_KEY,
  DATA_OWNER_KEY,
  UNSENT_OWNER_KEY,
  UNFINISHED_SIGN_IN_KEY, // a former member's data may be deleted meanwhile
  /^member\[/,
  /^ES_LAST_RATING_PROMPT_PRESENTED_TIME-/, // a sign-out brings the next question no nearer
  /^analytics:(?!.*userInfo$)/, // without these, each sign-out would count as a new installation
  'USER_HAS_VISITED_WELLBEING_STORE', // of the phone, as a new tab is only new once
  TOKEN_TO_GIVE_UP_KEY,
  /^(browser|secure):/, // where a page plays the phone and its keychain
]

/** What stays with unsent papers. Without the notes of `foundation/unconfirmed`, their owner could pay or sign twice. */
const keptWithPapers = [UNSENT_MESSAGES_KEY, DRAFTS_KEY, /^unconfirmed\[/]

export const isKeptAtSignOut = (key: string, keepsUnsent = false) =>
  [...kept, ...(keepsUnsent ? keptWithPapers : [])].some((name) =>
    typeof name === 'string' ? name === key : name.test(key),
  )
