import { useCallback, useEffect, useState } from 'react'
import { useApiSdk, useRawApi, type Credentials } from '@/api-sdk/core'
import { files } from '@/platform/files'
import { pageChat } from '@/platform/pageChat'
import { hideToast } from '@/design-system/web/toast/toasts'
import { useEncryptionReset } from '@/encryption/EncryptionProvider'
import { Logger } from '@/foundation/logger'
import { storeResetAction } from '@/shared/common-mobile/store/createStore'
import { forgetImpersonation } from './impersonation'

/** The answer sets the session's cookie, and names the member. */
export function useSignIn() {
  const api = useRawApi()
  return async ({ email, password }: Credentials) => {
    await api.auth.queryAndSaveTokens('/login', {
      data: { email, prehashed_password: api.prehashPassword(password) },
    })
  }
}

/**
 * Leaves nothing of somebody whose session has ended, however it did: neither on the page nor in the browser, where
 * the app keeps what is its own.
 */
export function useForgetVisitor() {
  const { queryClient, dispatch } = useApiSdk()
  const resetEncryption = useEncryptionReset()
  return useCallback(async () => {
    queryClient.clear()
    forgetImpersonation()
    dispatch(storeResetAction())
    hideToast()
    await Promise.all([
      resetEncryption(),
      pageChat.current.logOut(),
      files.empty('downloads'),
      files.empty('cache'), // where a download goes on its way out of the page
    ])
  }, [queryClient, dispatch, resetEncryption])
}

/** Rejects when the session may go on, or have left something. The page has forgotten the member all the same. */
export function useLogoutFunction() {
  const api = useRawApi()
  const forgetVisitor = useForgetVisitor()
  return useCallback(async () => {
    try {
      await api.auth.deleteAndRemoveTokens('/logout')
    } finally {
      // Last, since the page may tell the messenger who the member is for as long as the session lasts.
      await forgetVisitor()
    }
  }, [api, forgetVisitor])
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
