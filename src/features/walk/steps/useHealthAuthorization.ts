import { useCallback, useEffect, useState } from 'react'
import { onSignOut } from '@/foundation/signOut'
import { appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { stepCounter, type StepAuthorization } from '@/platform/stepCounter'
import { useOnFocus } from '@/shared/common-mobile/navigation/useOnFocus'
import { useT } from '../typed'

/** Some phones forget a refusal, so the app remembers that it has had its answer. */
let wasAnswered = false
onSignOut(() => (wasAnswered = false))

interface Check {
  authorizationStatus: StepAuthorization
  isLoading: boolean
  /** Null until the phone has been asked whether it has a step sensor. */
  isSupported: boolean | null
}

/** Whether the app may read steps. It is checked again on each return, since the member can change it in the settings. */
export function useHealthAuthorization() {
  const t = useT()
  const [check, setCheck] = useState<Check>({
    authorizationStatus: 'unknown',
    isLoading: true,
    isSupported: null,
  })
  const onFocus = useOnFocus()

  useEffect(() => {
    let isStopped = false
    async function look() {
      try {
        const isSupported = await stepCounter.isStepCountSensorSupported()
        const canRead = isSupported || device.isEmulator
        const authorizationStatus = canRead ? await stepCounter.authorizationStatus() : 'unknown'
        if (!isStopped) setCheck({ authorizationStatus, isSupported, isLoading: false })
      } catch {
        // The former answer stands.
        if (!isStopped) setCheck((former) => ({ ...former, isLoading: false }))
      }
    }
    void look()
    const stopWatchingApp = appState.onChange((state) => state === 'active' && void look())
    const stopWatchingFocus = onFocus(() => void look())
    return () => {
      isStopped = true
      stopWatchingApp()
      stopWatchingFocus?.()
    }
  }, [onFocus])

  const { isSupported } = check
  const requestAuthorization = useCallback(async (): Promise<StepAuthorization> => {
    if (!isSupported) return 'unknown'
    const authorizationStatus = await stepCounter.requestAuthorization({
      title: t('walkingChallenge:authorizationRationale.title'),
      message: t('walkingChallenge:authorizationRationale.message'),
      buttonNeutral: t('walkingChallenge:authorizationRationale.buttonNeutral'),
      buttonNegative: t('walkingChallenge:authorizationRationale.buttonNegative'),
      buttonPositive: t('walkingChallenge:authorizationRationale.buttonPositive'),
    })
    if (authorizationStatus !== 'unknown') wasAnswered = true
    setCheck((former) => ({ ...former, authorizationStatus }))
    return authorizationStatus
  }, [isSupported, t])

  return { ...check, wasAnswered, requestAuthorization }
}
