import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { Cohort } from './experiments'

/** Wraps the press of a health service's button, so that it is reported first. */
export function useTrackedCTA(cohort: Cohort | undefined) {
  const { trackEvent } = useTracking()
  return (name: string, version: number, onPress: (() => void) | undefined) =>
    onPress &&
    (() => {
      trackEvent({
        name: 'cta_clicked',
        properties: { name, cta_version: version, ...(cohort && { cohort }) },
      })
      onPress()
    })
}
