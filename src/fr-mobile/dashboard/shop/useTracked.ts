import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

/** Gives the `onPress` of a button or a link that analytics knows by a name. */
export function useTracked() {
  const { trackEvent } = useTracking()
  return (name: string, onPress: () => void, details?: { content: string }) => () => {
    trackEvent({ name: 'button_clicked', properties: { name, ...details } })
    onPress()
  }
}
