import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useTimeSpentOnScreen } from '../tracking/useTimeSpentOnScreen'

/** Reports how long a signing screen was shown, however it is left. */
export function useTrackSigningTime(flow: 'direct_billing' | 'kivo_payment_card') {
  const { trackEvent } = useTracking()
  useTimeSpentOnScreen((seconds) =>
    trackEvent({
      name: 'electronic_document_signature_performance',
      properties: { flow, step: 'effective_user_signature', time_spent_seconds: Math.round(seconds) },
    }),
  )
}
