import { useApi } from '@/api-sdk/common/useApi'
import { useAuthHelpers, type Credentials } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { openLater } from '../navigation/openLater'
import { useIsLoggedIn } from '../session/LoginContext'
import { useHandlePreLogin } from './demoAccounts'
import type { LoginParams } from './feature'

export interface SignInOptions extends Pick<LoginParams, 'navigateTo'> {
  /** Runs before the dashboard opens: the only moment at which the app knows the password. */
  onPostLogin?(typed: { password: string }): Promise<unknown>
}

export function useSignIn({ onPostLogin, navigateTo }: SignInOptions) {
  const { auth } = useApi()
  const authHelpers = useAuthHelpers()
  const { setIsLoggedIn } = useIsLoggedIn()
  const handlePreLogin = useHandlePreLogin()

  return async ({ email, password }: Credentials) => {
    handlePreLogin(email)
    await auth.login({ email, password })
    try {
      await onPostLogin?.({ password })
    } catch (error) {
      // With the tokens left in place, the next start would open half a session.
      authHelpers.logout()
      Logger.error('Could not finish the sign-in', { error })
      throw error
    }
    if (navigateTo) openLater(navigateTo.name, navigateTo.params)
    setIsLoggedIn(true)
  }
}
