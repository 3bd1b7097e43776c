import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

export function useTrackButton() {
  const { trackEvent } = useTracking()
  return (name: string, properties: Record<string, string>) =>
    trackEvent({ name: 'button_clicked', properties: { name, ...properties } })
}
