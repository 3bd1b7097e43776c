import { createContext, use, useCallback, useEffect, useMemo, useState, type ReactNode } from 'react'
import { useDispatch } from 'react-redux'
import { authHelpers, onSessionRefused, useCurrentUserId } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useHasUnsent } from '../papers/sending/useHasUnsent'
import { storeResetAction } from '../store/createStore'
import { preferencesActions, usePreferences } from '../store/preferences'
import { useT } from '../typed'
import { clearMemberData, endSession, noteDataOwner } from './endSession'
import { unsentPapers } from './unsentPapers'

interface LoginState {
  /** Null while undecided. */
  isLoggedIn: boolean | null
  setIsLoggedIn(isLoggedIn: boolean): void
  /** Ends the sign-in and stays in this country. A "Log out" button takes `usePromptForLogout`. */
  signOut(): void
  /**
   * The same when the member didn't ask for it, or only to sign in again: they are told why, and what they haven't
   * sent waits for them.
   */
  loseSession(reason?: string): void
}

const LONG_MS = 15_000

const LoginContext = createContext<LoginState>({
  isLoggedIn: false,
  setIsLoggedIn() {},
  signOut() {},
  loseSession() {},
})

export const useIsLoggedIn = () => use(LoginContext)

/** A member's own session survives a restart; staff viewing a member's account start over. */
export function LoginContextProvider({ children }: { children: ReactNode }) {
  const t = useT()
  const dispatch = useDispatch()
  const userId = useCurrentUserId()
  const { superviewId } = usePreferences()
  const hasUnsent = useLatest(useHasUnsent())
  const [isLoggedIn, setIsLoggedIn] = useState(() => (superviewId ? null : authHelpers.loggedIn()))
  if (isLoggedIn === null && !superviewId) setIsLoggedIn(authHelpers.loggedIn())

  const end = useCallback(
    (ending: Parameters<typeof endSession>[0]) => {
      dispatch(preferencesActions.update({ superviewId: null }))
      dispatch(storeResetAction(endSession(ending)))
      setIsLoggedIn(false)
    },
    [dispatch],
  )
  const signOut = useCallback(() => end({ isAsked: true }), [end])
  const loseSession = useCallback(
    (reason?: string) => {
      const mustReturn = hasUnsent.current()
      end({ isAsked: false, hasUnsent: mustReturn })
      showToast({
        variant: 'informative',
        message:
          reason ?? t(mustReturn ? 'commonMobile:loggedOutWithUnsent' : 'commonMobile:loggedOutByServer'),
        // Whoever has a new phone by now would else never sign in here again, and lose them.
        duration: mustReturn ? LONG_MS : undefined,
      })
    },
    [end, hasUnsent, t],
  )

  useEffect(() => {
    if (isLoggedIn !== null) return
    authHelpers.remove('adminToken')
    dispatch(storeResetAction(clearMemberData()))
    dispatch(preferencesActions.update({ superviewId: null }))
  }, [isLoggedIn, dispatch])

  useEffect(() => {
    if (!isLoggedIn || userId === null) return
    noteDataOwner(userId)
    unsentPapers.giveUp()
  }, [isLoggedIn, userId])

  useEffect(() => onSessionRefused(() => loseSession()), [loseSession])

  const value = useMemo(
    () => ({ isLoggedIn, setIsLoggedIn, signOut, loseSession }),
    [isLoggedIn, signOut, loseSession],
  )
  return <LoginContext value={value}>{children}</LoginContext>
}
