import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useTimeSpentOnScreen } from '../tracking/useTimeSpentOnScreen'

type Flow = 'direct_billing' | 'kivo_payment_card' | 'option' | 'unpaid_leave'
type Step = 'effective_user_signature' | 'waiting_signature_confirmation'

/** Reports how long a signing screen was shown, however it is left. */
export function useTrackSigningTime(flow: Flow, step: Step = 'effective_user_signature') {
  const { trackEvent } = useTracking()
  useTimeSpentOnScreen((seconds) =>
    trackEvent({
      name: 'electronic_document_signature_performance',
      properties: { flow, step, time_spent_seconds: Math.round(seconds) },
    }),
  )
}
