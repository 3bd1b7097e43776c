import { ServiceButton } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { useFrNavigation, useT } from '../../typed'
import { useTrackButton } from './useTrackButton'

/** The way to the eye test. */
export function EyecareAcuityCTA({ onNavigate }: { onNavigate?(): void }) {
  const t = useT()
  const navigation = useFrNavigation()
  // The phone speaks and understands French only.
  const canShow = useLanguage() === 'fr'
  const trackPress = useTrackButton({ name: 'eyecare_acuity' }, canShow)
  if (!canShow) return null

  function open() {
    trackPress()
    navigation.navigate('EyecareAcuity')
    onNavigate?.()
  }
  return (
    <ServiceButton
      icon="Eye"
      iconGradient="green-to-blue"
      title={t('eyecare:eyecareAcuityCTA.title')}
      subtitle={t('eyecare:eyecareAcuityCTA.subtitle')}
      onPress={open}
    />
  )
}
