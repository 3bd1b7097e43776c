import { useEffect, useState } from 'react'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { biometrics, type BiometricsPrompt, type BiometricsType } from '@/platform/biometrics'
import { skipNextAppLockOnAndroid } from './skipNextAppLock'

type LocalAuthenticationStatus = 'pending' | 'loading' | 'success' | 'failure'

/**
 * Asks for the phone's own lock: a face, a finger or its code. A success ends as a failure once the caller's screen is
 * left, since whoever returns to it may be somebody else. So a caller closes what it shows on every failure.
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

  async function authenticate(prompt: BiometricsPrompt) {
    if (!phone || status === 'success' || status === 'loading') return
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
    isSuccess: status === 'success',
    isFailure: status === 'failure',
    isReady: phone !== undefined,
    availableBiometricsType: phone?.type,
    isBiometricsEnabled: !phone || phone.type !== undefined,
    authenticate,
  }
}
