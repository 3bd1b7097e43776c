import { authHelpers, url } from '@/api-sdk/core'
import { executeHttpRequest } from '@/api-sdk/core/http/executeHttpRequest'
import { getDefaultMobileHeaders } from '@/shared/common-mobile/api/MobileApiSdkProvider'
import { withEmulatorHosts } from '@/shared/common-mobile/config/config'
import type { Env } from '@/shared/common-mobile/config/environments'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { preferencesActions, usePreferences } from '@/shared/common-mobile/store/preferences'
import { getConfig } from '../config'
import { useTypedDispatch } from '../store/hooks'

interface Account {
  userId: number
  adminToken: string
  env: Env
}

export function useLoginAs() {
  const dispatch = useTypedDispatch()
  const { setIsLoggedIn, signOut } = useIsLoggedIn()
  const { apiHost: customHost } = usePreferences()

  return {
    /** Stores nothing, so a wrong token costs nobody their session. */
    check({ userId, adminToken, env }: Account) {
      const host = (env === 'custom' && customHost) || withEmulatorHosts(getConfig(env)).API_HOST
      const headers = { ...getDefaultMobileHeaders(), Authorization: `Bearer ${adminToken}` }
      return executeHttpRequest(host + url`/users/${userId}`.text, { method: 'GET', headers })
    },

    enter({ userId, adminToken, env }: Account) {
      signOut()
      authHelpers.set('adminToken', adminToken)
      dispatch(preferencesActions.update({ env, superviewId: userId }))
      setIsLoggedIn(true)
    },
  }
}
