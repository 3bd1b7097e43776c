import { createContext, use, useEffect, useMemo, useState, type ReactNode } from 'react'
import { useDispatch } from 'react-redux'
import { authHelpers, clearPersistedQueryClientStorage } from '@/api-sdk/core'
import { forgetMember } from '@/foundation/signOut'
import { storeResetAction } from '../store/createStore'
import { preferencesActions, usePreferences } from '../store/preferences'

interface LoginState {
  /** Null while undecided. */
  isLoggedIn: boolean | null
  setIsLoggedIn(isLoggedIn: boolean): void
}

const LoginContext = createContext<LoginState>({ isLoggedIn: false, setIsLoggedIn() {} })

export const useIsLoggedIn = () => use(LoginContext)

/** A member's own session survives a restart; staff viewing a member's account start over. */
export function LoginContextProvider({ children }: { children: ReactNode }) {
  const dispatch = useDispatch()
  const { superviewId } = usePreferences()
  const [isLoggedIn, setIsLoggedIn] = useState(() => (superviewId ? null : authHelpers.loggedIn()))
  if (isLoggedIn === null && !superviewId) setIsLoggedIn(authHelpers.loggedIn())

  useEffect(() => {
    if (isLoggedIn !== null) return
    authHelpers.remove('adminToken')
    clearPersistedQueryClientStorage()
    forgetMember()
    dispatch(storeResetAction())
    dispatch(preferencesActions.update({ superviewId: null }))
  }, [isLoggedIn, dispatch])

  const value = useMemo(() => ({ isLoggedIn, setIsLoggedIn }), [isLoggedIn])
  return <LoginContext value={value}>{children}</LoginContext>
}
