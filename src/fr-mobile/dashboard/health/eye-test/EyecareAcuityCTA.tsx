/*
 * Offers the eye test as a button and tracks its use. The language decides whether it appears:
 * outside French the component renders nothing and reports no view. Pressing it reports the click,
 * opens the test and then tells the caller, if a callback was given.
 */
import { useEffect } from 'react'
import { ServiceButton, type ServiceButtonProps } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation, useT } from '../../../typed'

/** The phone speaks and understands French only. */
export const useCanShowEyecareAcuity = () => useLanguage() === 'fr'

interface Props extends Partial<ServiceButtonProps> {
  onNavigate?(): void
}

/** The way to the eye test. */
export function EyecareAcuityCTA({ onNavigate, ...button }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const canShow = useCanShowEyecareAcuity()

  useEffect(() => {
    if (canShow) trackEvent({ name: 'button_viewed', properties: { name: 'eyecare_acuity' } })
  }, [canShow, trackEvent])
  // The return stands after the hooks, which React needs called in the same order on each render.
  if (!canShow) return null

  function open() {
    trackEvent({ name: 'button_clicked', properties: { name: 'eyecare_acuity' } })
    navigation.navigate('EyecareAcuity')
    onNavigate?.()
  }
  // The caller's props come last, so they replace the defaults. A passed `onPress` would take the
  // place of `open`, along with its tracking and navigation.
  return (
    <ServiceButton
      icon="Eye"
      iconGradient="green-to-blue"
      title={t('eyecare:eyecareAcuityCTA.title')}
      subtitle={t('eyecare:eyecareAcuityCTA.subtitle')}
      onPress={open}
      {...button}
    />
  )
}
