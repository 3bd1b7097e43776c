import { useEffect } from 'react'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

interface Button {
  name: string
  context?: string
}

/** Reports a button once it shows, and gives what reports its press. */
export function useTrackButton({ name, context }: Button, isShown = true) {
  const { trackEvent } = useTracking()
  useEffect(() => {
    if (isShown) trackEvent({ name: 'button_viewed', properties: { name, context } })
  }, [isShown, name, context, trackEvent])
  return () => trackEvent({ name: 'button_clicked', properties: { name, context } })
}
