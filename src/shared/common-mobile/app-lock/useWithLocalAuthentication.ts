import { useEffect, useState } from 'react'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { appState } from '@/platform/appState'
import { biometrics, type BiometricsPrompt, type BiometricsType } from '@/platform/biometrics'
import { skipNextAppLockOnAndroid } from './skipNextAppLock'

type LocalAuthenticationStatus = 'pending' | 'loading' | 'success' | 'failure'

/** Time to take a card's number to a shop's app, and to come back for its code. */
const LONGEST_ABSENCE_MS = 60_000

/**
 * Asks for the phone's own lock: a face, a finger or its code. A success ends as a failure once the caller's screen, or
 * for a while the app, is left: whoever returns may be somebody else. So a caller closes what it shows on every failure.
 */
export function useWithLocalAuthentication() {
  const [status, setStatus] = useState<LocalAuthenticationStatus>('pending')
  const isInFront = useIsRouteFocused()
  if (!isInFront && status !== 'failure') setStatus('failure')
  const [phone, setPhone] = useState<{ hasLock: boolean; type: BiometricsType | undefined }>()

  useEffect(() => {
    void Promise.all([biometrics.hasDeviceLock(), biometrics.availableType()]).then(([hasLock, type]) =>
      setPhone({ hasLock, type }),
    )
  }, [])

  const isSuccess = status === 'success'
  useEffect(
    () =>
      isSuccess
        ? appState.onReturn((msAway) => msAway > LONGEST_ABSENCE_MS && setStatus('failure'))
        : undefined,
    [isSuccess],
  )

  async function authenticate(prompt: BiometricsPrompt) {
    if (!phone || isSuccess || status === 'loading') return
    if (!phone.hasLock) return setStatus('success')
    setStatus('loading')
    // Older versions of Android ask for the phone's code in another app.
    const stopSkipping = skipNextAppLockOnAndroid()
    const isOwner = await biometrics.authenticateOwner(prompt)
    stopSkipping()
    // The screen may have been left behind the prompt.
    setStatus((current) => (current === 'loading' && isOwner ? 'success' : 'failure'))
  }

  return {
    isPending: status === 'pending',
    isInitialLoading: status === 'loading',
    isSuccess,
    isFailure: status === 'failure',
    isReady: phone !== undefined,
    availableBiometricsType: phone?.type,
    isBiometricsEnabled: !phone || phone.type !== undefined,
    authenticate,
  }
}
