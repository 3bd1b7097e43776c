/*
 * Shows an alert with up to two ways on: a map search limited to the optical network, and a
 * conversation with an optician. The first is there whenever the alert is, while the second
 * depends on what the conversation hook returns.
 */
import { Alert, BaseText, Button, isSmallScreen, VStack, type ButtonProps } from '@/design-system'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useFrNavigation, useT } from '../../../../typed'
import {
  useOpenOpticianConversation,
  type OpticianContext,
} from '../../../service-buttons/useOpenOpticianConversation'
import { useTracked } from '../../useTracked'

const TEXTS = 'eyewear:checkout.prescription.opticalNetwork'

/** A correction that can't be ordered here leads to a partner, or to an optician of ours while one answers. */
export function OpticalNetworkAlert({ context }: { context: OpticianContext }) {
  const t = useT()
  const navigation = useFrNavigation()
  const tracked = useTracked()
  // May be empty, and then the second button is left out rather than shown disabled.
  const openConversation = useOpenOpticianConversation()

  const findPartner = tracked('eyewear_find_network_partner', () =>
    openAbove(navigation, 'KivoMap', {
      tag: t('eyewear:opticalNetwork.speciality.label'),
      searchOpticalNetwork: true,
    }),
  )
  // Small screens get the small button without its icon; others get the medium one with it. Spread
  // into both buttons, so that they keep the same size.
  const look = (icon: ButtonProps['icon']): Pick<ButtonProps, 'size' | 'icon'> =>
    isSmallScreen ? { size: 'sm' } : { size: 'md', icon }

  return (
    <Alert variant="informative" icon={null}>
      <VStack gap="$px12">
        <BaseText size="size18" weight="medium">
          {t(`${TEXTS}.title`)}
        </BaseText>
        <BaseText>{t(`${TEXTS}.message`)}</BaseText>
        <Button {...look('Piggy')} onPress={findPartner}>
          {t(`${TEXTS}.cta.partner`)}
        </Button>
        {openConversation && (
          <Button variant="secondary" {...look('MedicalChat')} onPress={() => openConversation(context)}>
            {t(`${TEXTS}.cta.optician`)}
          </Button>
        )}
      </VStack>
    </Alert>
  )
}
