import { useAuthHelpers } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { useIsLoggedIn } from './LoginContext'
import { unsentPapers } from './unsentPapers'
import { useClearMemberData } from './useLogout'

/**
 * Every way in ends here, by the sign-in form or with a new account. `authenticate` brings the member's tokens;
 * `prepare` does what the signed-in screens can't do without.
 */
export function useStartSession() {
  const authHelpers = useAuthHelpers()
  const { setIsLoggedIn } = useIsLoggedIn()
  const clearMemberData = useClearMemberData()

  return async (authenticate: () => Promise<unknown>, prepare?: () => Promise<unknown>) => {
    await authenticate()
    if (unsentPapers.mustGo()) clearMemberData()
    try {
      await prepare?.()
    } catch (error) {
      // With the tokens left in place, the next start would open half a session.
      authHelpers.logout()
      Logger.error('Could not finish the sign-in', { error })
      throw error
    }
    setIsLoggedIn(true)
  }
}
