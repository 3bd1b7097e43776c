import { authHelpers, isSameId, type Id } from '@/api-sdk/core'
import { storage } from '@/foundation/storage'
import { isCountry, LAST_COUNTRY_KEY } from '../country/countries'
import { DATA_OWNER_KEY, UNSENT_OWNER_KEY } from './keptAtSignOut'

const LONGEST_STAY = 7 * 24 * 3600 * 1000

interface Owner {
  userId: Id
  /** Whose app can send them. */
  country: string | null
  since: number
  /** Left out where nobody could tell. */
  hasUnsent?: boolean
}

const read = () => storage.getObject<Owner>(UNSENT_OWNER_KEY)
const isOver = ({ since }: Owner) => Date.now() > since + LONGEST_STAY

/**
 * Papers that wait to be sent, after the server or the app has ended a sign-in. They stay until their owner is back,
 * somebody else signs in, or a week has passed. So does what the owner has signed or may have paid.
 */
export const unsentPapers = {
  keep(hasUnsent?: boolean) {
    const userId = storage.getString(DATA_OWNER_KEY)
    const country = storage.getString(LAST_COUNTRY_KEY)
    if (!userId) return
    storage.setObject(UNSENT_OWNER_KEY, { userId, country, since: Date.now(), hasUnsent } satisfies Owner)
  },

  giveUp: () => storage.remove(UNSENT_OWNER_KEY),

  /** They are too old, or somebody else has signed in. Two countries may give two members one number. */
  mustGo() {
    const owner = read()
    const userId = authHelpers.currentUserID()
    if (!owner || isOver(owner)) return owner !== null
    const isBack = isSameId(owner.userId, userId) && owner.country === storage.getString(LAST_COUNTRY_KEY)
    return userId !== null && !isBack
  },

  /** They are another country's, whose app alone knows which files they need. */
  areAbroad(country: string) {
    const owner = read()
    return owner !== null && owner.country !== country
  },

  /** The other country whose papers a sign-in in this one would delete. */
  lostIn(country: string) {
    const owner = read()
    const isLost = owner?.hasUnsent && !isOver(owner) && owner.country !== country
    return isLost && isCountry(owner.country) ? owner.country : undefined
  },

  /** Whether a clean-up leaves them. */
  mayStay() {
    if (unsentPapers.mustGo()) unsentPapers.giveUp()
    return read() !== null
  },
}
