import { useT, type FrScreen } from '../../../../typed'
import { CheckoutDeliveryForm } from '../../optics/delivery/CheckoutDeliveryForm'
import { EyewearValuePropositions } from '../EyewearValuePropositions'
import { useGlassesCheckout } from './context'
import { useWearer } from './useWearer'

/** How the postal codes of islands start where no glasses are sent, and of those where they take longer. */
const UNSERVED = '984 986 988'.split(' ')
const SLOWER = '20 971 973 975 972 974 976 977 978 987'.split(' ')

export default function DeliveryScreen({ navigation }: FrScreen<'EyewearCheckoutDelivery'>) {
  const t = useT()
  const flow = useGlassesCheckout()
  const { isSelf } = useWearer()
  return (
    <CheckoutDeliveryForm
      service="eyewear"
      header={<EyewearValuePropositions />}
      description={
        isSelf
          ? t('eyewear:checkout.delivery.deliveryDescription')
          : t('eyewear:checkout.delivery.deliveryDescriptionForBeneficiary', {
              name: flow.checkout.beneficiary?.firstName,
            })
      }
      flow={flow}
      unsupportedPostalCodes={UNSERVED}
      longerDeliveryPostalCodes={SLOWER}
      onDone={() => navigation.navigate('EyewearCheckoutConfirm')}
    />
  )
}
