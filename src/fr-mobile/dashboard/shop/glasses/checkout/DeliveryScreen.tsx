import { useT, type FrScreen } from '../../../../typed'
import { CheckoutDeliveryForm } from '../../optics/delivery/CheckoutDeliveryForm'
import { CheckoutValues } from './CheckoutValues'
import { SLOWER_PLACES } from '../slowerPlaces'
import { useGlassesCheckout } from './context'
import { useWearer } from './useWearer'

/** How the postal codes of islands start where no glasses are sent. */
const UNSERVED = '984 986 988'.split(' ')

export default function DeliveryScreen({ navigation }: FrScreen<'EyewearCheckoutDelivery'>) {
  const t = useT()
  const flow = useGlassesCheckout()
  const { isSelf } = useWearer()
  return (
    <CheckoutDeliveryForm
      service="eyewear"
      header={<CheckoutValues />}
      description={
        isSelf
          ? t('eyewear:checkout.delivery.deliveryDescription')
          : t('eyewear:checkout.delivery.deliveryDescriptionForBeneficiary', {
              name: flow.checkout.beneficiary?.firstName,
            })
      }
      flow={flow}
      unsupportedPostalCodes={UNSERVED}
      longerDeliveryPostalCodes={SLOWER_PLACES}
      onDone={() => navigation.navigate('EyewearCheckoutConfirm')}
    />
  )
}
