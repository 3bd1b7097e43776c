import { onSignOut } from '@/foundation/signOut'
import { storage } from '@/foundation/storage'

const PREFIX = 'WALK_HAS_SEEN_COLLECTIVE_CHALLENGE_INTRO_'

/** Holds "true" once the member has left the introduction of a challenge. */
export const WALK_HAS_SEEN_COLLECTIVE_CHALLENGE_INTRO_KEY = (challengeCode: string) =>
  `${PREFIX}${challengeCode}`

onSignOut(() => storage.keys(PREFIX).forEach(storage.remove))
