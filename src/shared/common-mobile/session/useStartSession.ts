import { UnexpectedAnswerError, useAuthHelpers } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { storage } from '@/foundation/storage'
import { UNFINISHED_SIGN_IN_KEY } from './keptAtSignOut'
import { useIsLoggedIn } from './LoginContext'
import { unsentPapers } from './unsentPapers'
import { useClearMemberData } from './useLogout'

/**
 * Every way in ends here, by the sign-in form or with a new account. `authenticate` brings the member's tokens;
 * `prepare` does what the signed-in screens can't do without.
 */
export function useStartSession() {
  const authHelpers = useAuthHelpers()
  const { isLoggedIn, setIsLoggedIn, loseSession } = useIsLoggedIn()
  const clearMemberData = useClearMemberData()

  return async (authenticate: () => Promise<unknown>, prepare?: () => Promise<unknown>) => {
    await authenticate()
    if (!authHelpers.loggedIn()) throw new UnexpectedAnswerError(['no session'])
    if (unsentPapers.mustGo()) clearMemberData()
    // With the tokens left in place, half a session would open: at once for who was signed in, or at the next start.
    storage.setString(UNFINISHED_SIGN_IN_KEY, 'yes')
    try {
      await prepare?.()
    } catch (error) {
      if (isLoggedIn) loseSession()
      else authHelpers.logout()
      Logger.error('Could not finish the sign-in', { error })
      throw error
    } finally {
      storage.remove(UNFINISHED_SIGN_IN_KEY)
    }
    setIsLoggedIn(true)
  }
}
