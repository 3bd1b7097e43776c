import { ServiceButton } from '@/design-system'
import { useCanOpenStore } from '@/fr-mobile/shopping/useStores'
import { useFrNavigation, useT } from '../../typed'
import { useTrackButton } from './useTrackButton'

/** The way to the glasses in the shop. */
export function EyewearCTA({ onNavigate }: { onNavigate?(): void }) {
  const t = useT()
  const navigation = useFrNavigation()
  const canShow = useCanOpenStore('glasses')
  const trackPress = useTrackButton({ name: 'eyewear_journey' }, canShow)
  if (!canShow) return null

  function open() {
    trackPress()
    navigation.navigate('ShopRouter', { storeType: 'glasses' })
    onNavigate?.()
  }
  return (
    <ServiceButton
      icon="Glasses"
      iconGradient="green-to-blue"
      title={t('eyewear:eyewearCTA.title')}
      subtitle={t('eyewear:eyewearCTA.subtitle')}
      onPress={open}
    />
  )
}
