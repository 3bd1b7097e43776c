import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { authHelpers, clearPersistedQueryClientStorage } from '@/api-sdk/core'
import { forgetMember } from '@/foundation/signOut'
import { storage } from '@/foundation/storage'
import { useCountryApp } from '../app/CountryApp'
import { useCountry } from '../country/CountryProvider'
import { stopShakeBugs } from '../monitoring/shakeBugs'
import { storeResetAction } from '../store/createStore'
import { preferencesActions } from '../store/preferences'
import { useIsLoggedIn } from './LoginContext'

/** Leaves nothing of the member on the phone but the tokens. By itself, it serves a change of account. */
export function useClearMemberData() {
  const dispatch = useDispatch()
  const { features } = useCountryApp()

  return useCallback(() => {
    clearPersistedQueryClientStorage()
    forgetMember()
    const ownKeys = features.flatMap(({ signOut = [] }) => signOut).flatMap((prefix) => storage.keys(prefix))
    for (const key of ownKeys) storage.remove(key)
    stopShakeBugs()
    dispatch(storeResetAction())
  }, [dispatch, features])
}

/** Sign-out waits for no request, so it can't fail. */
export function useLogout() {
  const dispatch = useDispatch()
  const clearMemberData = useClearMemberData()
  const { setIsLoggedIn } = useIsLoggedIn()
  const { resetCountry } = useCountry()

  const logout = useCallback(() => {
    dispatch(preferencesActions.update({ superviewId: null }))
    authHelpers.logout()
    setIsLoggedIn(false)
    clearMemberData()
    resetCountry()
  }, [dispatch, clearMemberData, setIsLoggedIn, resetCountry])

  return { logout }
}
