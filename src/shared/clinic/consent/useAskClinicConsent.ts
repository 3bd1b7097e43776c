import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { useLatest } from '@/foundation/hooks'
import type { OpenConsentSheet } from './feature'
import { useConsentCaller } from './results'
import { clinicConsentOnItsWay, useClinicConsent } from './useConsents'

/**
 * For a screen: `useAskClinicConsent((params) => navigation.navigate('HealthServicesConsentModal', params))`.
 * The answer is true at once when the consent is given. Otherwise it comes once the sheet has gone, and is true
 * only if the server has stored the consent.
 */
export function useAskClinicConsent(openSheet: OpenConsentSheet) {
  const latest = useLatest({ openSheet, isGiven: useClinicConsent().clinicConsent })
  const waiting = useRef<((isGiven: boolean) => void)[]>([])
  const wasGivenInSheet = useRef(false)
  const callerId = useConsentCaller((result) => (wasGivenInSheet.current = result.hasGivenConsentForClinic))

  // However the sheet was closed, this screen is in front again, or has gone with it.
  const answer = useCallback(
    (isGiven: boolean) => waiting.current.splice(0).forEach((one) => one(isGiven)),
    [],
  )
  useFocusEffect(useCallback(() => answer(wasGivenInSheet.current), [answer]))
  useEffect(() => () => answer(false), [answer])

  return useCallback(async () => {
    // A change that is on its way decides: if it fails, its toast says why nothing was sent.
    const onItsWay = clinicConsentOnItsWay()
    if (onItsWay) return onItsWay
    if (latest.current.isGiven) return true
    return new Promise<boolean>((resolve) => {
      wasGivenInSheet.current = false
      waiting.current.push(resolve)
      latest.current.openSheet({ services: ['clinic'], callerId })
    })
  }, [latest, callerId])
}
