import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { useCountry } from '../country/CountryProvider'
import { storeResetAction } from '../store/createStore'
import { clearMemberData } from './endSession'
import { useIsLoggedIn } from './LoginContext'

/** For a change of account, once the new member's tokens are stored: nothing of the former one stays. */
export function useClearMemberData() {
  const dispatch = useDispatch()
  return () => {
    dispatch(storeResetAction(clearMemberData()))
  }
}

/** The member's own sign-out, which also forgets the chosen country. */
export function useLogout() {
  const { signOut } = useIsLoggedIn()
  const { resetCountry } = useCountry()

  const logout = useCallback(() => {
    signOut()
    resetCountry()
  }, [signOut, resetCountry])

  return { logout }
}
