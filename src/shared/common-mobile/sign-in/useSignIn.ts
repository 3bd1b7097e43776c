import { useApi } from '@/api-sdk/common/useApi'
import type { Credentials } from '@/api-sdk/core'
import { openLater } from '../navigation/openLater'
import { useStartSession } from '../session/useStartSession'
import { useHandlePreLogin } from './demoAccounts'
import type { LoginParams } from './feature'

export interface SignInOptions extends Pick<LoginParams, 'navigateTo'> {
  /** Runs before the dashboard opens: the only moment at which the app knows the password. */
  onPostLogin?(typed: { password: string }): Promise<unknown>
}

export function useSignIn({ onPostLogin, navigateTo }: SignInOptions) {
  const { auth } = useApi()
  const startSession = useStartSession()
  const handlePreLogin = useHandlePreLogin()

  return async ({ email, password }: Credentials) => {
    handlePreLogin(email)
    await startSession(
      () => auth.login({ email, password }),
      async () => {
        await onPostLogin?.({ password })
        if (navigateTo) openLater(navigateTo.name, navigateTo.params)
      },
    )
  }
}
