import { createContext, use, useCallback, useEffect, useMemo, useState, type ReactNode } from 'react'
import { useDispatch } from 'react-redux'
import { authHelpers, onSessionRefused, useCurrentUserId } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import { storeResetAction } from '../store/createStore'
import { preferencesActions, usePreferences } from '../store/preferences'
import { useT } from '../typed'
import { clearMemberData, endSession, noteDataOwner } from './endSession'

interface LoginState {
  /** Null while undecided. */
  isLoggedIn: boolean | null
  setIsLoggedIn(isLoggedIn: boolean): void
  /** Ends the sign-in and stays in this country. A "Log out" button takes `useLogout`. */
  signOut(): void
}

const LoginContext = createContext<LoginState>({ isLoggedIn: false, setIsLoggedIn() {}, signOut() {} })

export const useIsLoggedIn = () => use(LoginContext)

/** A member's own session survives a restart; staff viewing a member's account start over. */
export function LoginContextProvider({ children }: { children: ReactNode }) {
  const t = useT()
  const dispatch = useDispatch()
  const userId = useCurrentUserId()
  const { superviewId } = usePreferences()
  const [isLoggedIn, setIsLoggedIn] = useState(() => (superviewId ? null : authHelpers.loggedIn()))
  if (isLoggedIn === null && !superviewId) setIsLoggedIn(authHelpers.loggedIn())

  const signOut = useCallback(() => {
    dispatch(preferencesActions.update({ superviewId: null }))
    endSession()
    dispatch(storeResetAction())
    setIsLoggedIn(false)
  }, [dispatch])

  useEffect(() => {
    if (isLoggedIn !== null) return
    authHelpers.remove('adminToken')
    clearMemberData()
    dispatch(storeResetAction())
    dispatch(preferencesActions.update({ superviewId: null }))
  }, [isLoggedIn, dispatch])

  useEffect(() => {
    if (isLoggedIn && userId !== null) noteDataOwner(userId)
  }, [isLoggedIn, userId])

  useEffect(
    () =>
      onSessionRefused(() => {
        signOut()
        showToast({ variant: 'informative', message: t('commonMobile:loggedOutByServer') })
      }),
    [signOut, t],
  )

  const value = useMemo(() => ({ isLoggedIn, setIsLoggedIn, signOut }), [isLoggedIn, signOut])
  return <LoginContext value={value}>{children}</LoginContext>
}
