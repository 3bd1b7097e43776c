import { useRef } from 'react'
import type { Navigable } from '@/features/spaces/SpacesContext'
import { useConsentCaller } from '@/shared/clinic/consent/results'
import { usePreventionConsent } from '@/shared/clinic/consent/useConsents'
import { useFrNavigation } from '@/fr-mobile/typed'
import { opening } from '@/fr-mobile/dashboard/health/spaces/opening'

type OnAnswer = (consented: boolean) => void

/** For a health page that holds contents back until the member agrees, or that leads to the emergency numbers. */
export function useHealthActions() {
  const navigation = useFrNavigation()
  const { preventionConsent } = usePreventionConsent()
  const waiting = useRef<OnAnswer>(undefined)
  const callerId = useConsentCaller(({ hasGivenConsentForPrevention }) =>
    waiting.current?.(hasGivenConsentForPrevention),
  )

  return {
    /** A member who closes the sheet has not answered, and nothing is called. */
    askForPreventionConsentIfNeeded(onAnswer: OnAnswer) {
      if (preventionConsent) return onAnswer(true)
      waiting.current = onAnswer
      navigation.navigate('HealthServicesConsentModal', { services: ['prevention'], callerId })
    },
    goToEmergency({ navigationType }: Navigable = {}) {
      const params = { screen: 'EmergencyResources', params: {} }
      navigation.dispatch(opening({ name: 'ClinicBooking', params }, navigationType))
    },
  }
}
