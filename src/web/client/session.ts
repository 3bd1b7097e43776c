import { useCallback, useEffect, useState } from 'react'
import {
  UnexpectedAnswerError,
  useApiSdk,
  useRawApi,
  type Credentials,
  type SessionAnswer,
} from '@/api-sdk/core'
import { supportChat } from '@/platform/supportChat'
import { useEncryptionReset } from '@/encryption/EncryptionProvider'
import { Logger } from '@/foundation/logger'
import { storeResetAction } from '@/shared/common-mobile/store/createStore'
import { forgetImpersonation } from './impersonation'

/** The answer sets the session's cookie, and names the member. */
export function useSignIn() {
  const api = useRawApi()
  return async ({ email, password }: Credentials) => {
    const answer = await api.auth.post<Partial<SessionAnswer>>('/login', {
      data: { email, prehashed_password: api.prehashPassword(password) },
    })
    if (!answer.token_payload) throw new UnexpectedAnswerError(['sign-in without a member'])
    api.authHelpers.set('tokenPayload', JSON.stringify(answer.token_payload))
  }
}

/** Rejects when the server may not have ended the session. The page has forgotten the member all the same. */
export function useLogoutFunction() {
  const { rawApi, queryClient, dispatch } = useApiSdk()
  const resetEncryption = useEncryptionReset()
  return useCallback(async () => {
    try {
      await rawApi.auth.deleteAndRemoveTokens('/logout')
    } finally {
      queryClient.clear()
      forgetImpersonation()
      dispatch(storeResetAction())
      // Last, since the page may tell the messenger who the member is for as long as the session lasts.
      await Promise.all([resetEncryption(), supportChat.logOut()])
    }
  }, [rawApi, queryClient, dispatch, resetEncryption])
}

/** For a page that signs out whoever opens it. Gives true until that is done. */
export function useLogout({ shouldSkip }: { shouldSkip?: boolean | (() => Promise<boolean>) } = {}) {
  const logOut = useLogoutFunction()
  const [isLoggingOut, setIsLoggingOut] = useState(true)
  // Once, with what the page began with.
  const [run] = useState(() => async () => {
    if (!(typeof shouldSkip === 'function' ? await shouldSkip() : shouldSkip)) await logOut()
  })
  useEffect(() => {
    run()
      .catch((error) => Logger.warn('Could not sign out', { error }))
      .finally(() => setIsLoggingOut(false))
  }, [run])
  return isLoggingOut
}
