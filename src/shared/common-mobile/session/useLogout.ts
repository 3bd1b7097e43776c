import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { authHelpers, clearPersistedQueryClientStorage } from '@/api-sdk/core'
import { forgetMember } from '@/shared/foundation/signOut'
import { storage } from '@/shared/foundation/storage'
import { useCountryApp } from '../app/CountryApp'
import { useCountry } from '../country/CountryProvider'
import { stopShakeBugs } from '../monitoring/shakeBugs'
import { storeResetAction } from '../store/createStore'
import { preferencesActions } from '../store/preferences'
import { useIsLoggedIn } from './LoginContext'

/** Sign-out leaves nothing of the member on the phone. It sends no request, so it can't fail. */
export function useLogout() {
  const dispatch = useDispatch()
  const { features } = useCountryApp()
  const { setIsLoggedIn } = useIsLoggedIn()
  const { resetCountry } = useCountry()

  const logout = useCallback(() => {
    dispatch(preferencesActions.update({ superviewId: null }))
    authHelpers.logout()
    clearPersistedQueryClientStorage()
    forgetMember()
    const ownKeys = features.flatMap(({ signOut = [] }) => signOut).flatMap((prefix) => storage.keys(prefix))
    for (const key of ownKeys) storage.remove(key)
    stopShakeBugs()
    setIsLoggedIn(false)
    dispatch(storeResetAction())
    resetCountry()
  }, [dispatch, features, setIsLoggedIn, resetCountry])

  return { logout }
}
