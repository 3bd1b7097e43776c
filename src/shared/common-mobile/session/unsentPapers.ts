import { authHelpers, isSameId, type Id } from '@/api-sdk/core'
import { storage } from '@/foundation/storage'
import { DATA_OWNER_KEY, UNSENT_OWNER_KEY } from './keptAtSignOut'

const LONGEST_STAY = 7 * 24 * 3600 * 1000

interface Owner {
  userId: Id
  since: number
}

const read = () => storage.getObject<Owner>(UNSENT_OWNER_KEY)
const isOver = ({ since }: Owner) => Date.now() > since + LONGEST_STAY

/**
 * Papers that wait to be sent, after the server or the app has ended a sign-in. They stay until their owner is back,
 * somebody else signs in, or a week has passed.
 */
export const unsentPapers = {
  keep() {
    const userId = storage.getString(DATA_OWNER_KEY)
    if (userId) storage.setObject(UNSENT_OWNER_KEY, { userId, since: Date.now() } satisfies Owner)
  },

  giveUp: () => storage.remove(UNSENT_OWNER_KEY),

  /** They are too old, or somebody else has signed in. */
  mustGo() {
    const owner = read()
    const userId = authHelpers.currentUserID()
    return owner !== null && (isOver(owner) || (userId !== null && !isSameId(owner.userId, userId)))
  },

  /** Whether a clean-up leaves them. */
  mayStay() {
    if (unsentPapers.mustGo()) unsentPapers.giveUp()
    return read() !== null
  },
}
