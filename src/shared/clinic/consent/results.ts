import { useEffect, useId } from 'react'
import { useLatest } from '@/foundation/hooks'
import { onSignOut } from '@/foundation/signOut'
import { speakNow } from '@/platform/speaksNow'

export interface HealthServicesConsentResult {
  hasGivenConsentForPrevention: boolean
  hasGivenConsentForClinic: boolean
}

export const NO_CONSENT: HealthServicesConsentResult = {
  hasGivenConsentForPrevention: false,
  hasGivenConsentForClinic: false,
}

/** It is given its own id, with which it can ask again. */
type OnComplete = (result: HealthServicesConsentResult, callerId: string) => void

const callers = new Map<string, OnComplete>()
onSignOut(() => callers.clear())

/** Routes take no functions. This gives the `callerId` by which a consent screen reaches `onComplete`. */
export function useConsentCaller(onComplete: OnComplete) {
  const callerId = useId()
  const latest = useLatest(onComplete)
  useEffect(() => {
    callers.set(callerId, (...args) => latest.current(...args))
    return () => void callers.delete(callerId)
  }, [callerId, latest])
  return callerId
}

/** For a caller that may have gone by then, such as a link. It has a name of its own, and its latest request counts. */
export const awaitConsent = (callerId: string, onComplete: OnComplete) => callers.set(callerId, onComplete)

/** A caller that has gone hears nothing. */
export function reportTo(callerId: string | undefined, result: HealthServicesConsentResult) {
  // The caller lies below, and leads on from there.
  if (callerId) speakNow(() => callers.get(callerId)?.(result, callerId))
}
