import { useDispatch } from 'react-redux'
import { authHelpers, url } from '@/api-sdk/core'
import { executeHttpRequest } from '@/api-sdk/core/http/executeHttpRequest'
import { apiRootOf } from '@/api-sdk/core/http/hosts'
import { getDefaultMobileHeaders } from '../api/MobileApiSdkProvider'
import { useCountryApp } from '../app/CountryApp'
import { withEmulatorHosts } from '../config/config'
import type { Env } from '../config/environments'
import { useIsLoggedIn } from '../session/LoginContext'
import { preferencesActions, usePreferences } from '../store/preferences'

interface Account {
  userId: number
  adminToken: string
  env: Env
}

export function useImpersonate() {
  const dispatch = useDispatch()
  const { getConfig } = useCountryApp()
  const { setIsLoggedIn, signOut } = useIsLoggedIn()
  const { apiHost: customHost } = usePreferences()

  return {
    /** Stores nothing, so a wrong token costs nobody their session. */
    check({ userId, adminToken, env }: Account) {
      const host = (env === 'custom' && customHost) || withEmulatorHosts(getConfig(env)).API_HOST
      const headers = { ...getDefaultMobileHeaders(), Authorization: `Bearer ${adminToken}` }
      return executeHttpRequest(apiRootOf(host) + url`/users/${userId}`.text, { method: 'GET', headers })
    },

    enter({ userId, adminToken, env }: Account) {
      signOut()
      authHelpers.set('adminToken', adminToken)
      dispatch(preferencesActions.update({ env, superviewId: userId }))
      setIsLoggedIn(true)
    },
  }
}
