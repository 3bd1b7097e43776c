import { useEffect, useEffectEvent, type ReactNode } from 'react'
import { useIsBehindLock } from '@/foundation/hooks'
import type { BiometricsPrompt } from '@/platform/biometrics'
import { useWithLocalAuthentication } from '@/shared/common-mobile/app-lock/useWithLocalAuthentication'

interface Props {
  authenticationOptions: BiometricsPrompt
  onAuthenticationSuccess(): void
  onAuthenticationFailure(): void
  children: ReactNode
}

/** Asks once for the phone's own lock. Another try needs a new mount. */
export function WithLocalAuthenticationContent(props: Props) {
  const { isReady, isPending, isSuccess, isFailure, authenticate } = useWithLocalAuthentication()
  const isDue = !useIsBehindLock() && isReady && isPending

  const ask = useEffectEvent(() => authenticate(props.authenticationOptions))
  useEffect(() => {
    if (isDue) void ask()
  }, [isDue])

  const report = useEffectEvent(isSuccess ? props.onAuthenticationSuccess : props.onAuthenticationFailure)
  useEffect(() => {
    if (isSuccess || isFailure) report()
  }, [isSuccess, isFailure])

  return isSuccess ? props.children : null
}
