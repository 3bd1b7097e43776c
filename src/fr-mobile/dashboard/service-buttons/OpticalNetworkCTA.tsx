import { ServiceButton } from '@/design-system'
import { useOpen, useT } from '../../typed'
import { useOpticalNetwork } from '../care-finder/useOpticalNetwork'

/** The way to the partner opticians. */
export function OpticalNetworkCTA() {
  const t = useT()
  const open = useOpen()
  const { isOpticalNetworkEnabled } = useOpticalNetwork()
  if (!isOpticalNetworkEnabled) return null
  return (
    <ServiceButton
      icon="Piggy"
      iconGradient="pink-to-blue"
      title={t('eyewear:opticalNetwork.cta.title')}
      subtitle={t('eyewear:opticalNetwork.cta.subtitle')}
      onPress={open('EyewearOpticalNetwork', undefined, { button: 'view_optical_network' })}
    />
  )
}
