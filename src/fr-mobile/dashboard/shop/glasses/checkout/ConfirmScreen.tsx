import { Button } from '@/design-system'
import { isMeantFor } from '../../../../shopping/glasses/wearers'
import { useT, type FrScreen } from '../../../../typed'
import { ConfirmPage } from '../../optics/ConfirmPage'
import { useGlassesCheckout } from './context'
import { EyewearCheckoutSummary } from './EyewearCheckoutSummary'
import { usePlaceOrder } from './usePlaceOrder'
import { useWearer } from './useWearer'

const TEXTS = 'eyewear:checkout.confirmation'

/** The last look at an order, which can still be changed. There is nothing to pay. */
export default function ConfirmScreen({ navigation }: FrScreen<'EyewearCheckoutConfirm'>) {
  const t = useT()
  const { wearerId, isSelf } = useWearer()
  const { checkout } = useGlassesCheckout()
  const { frame, beneficiary, grownUpIds, blueFilterSelected, clipOnSelected, pupillaryDistance } = checkout
  const isGrownUp = !beneficiary || isMeantFor({ forKid: false }, beneficiary, grownUpIds)
  const { placeOrder, isOrdering } = usePlaceOrder(({ id: orderId }, isOutdated) => {
    // Nothing that led to the order is to be seen again.
    navigation.navigate('Dashboard')
    if (isOutdated) navigation.navigate('EyewearOrder', { orderId })
    else navigation.navigate('EyewearCheckoutSuccess', { orderId, frameCode: frame.code })
  })

  function order() {
    const { prescriptionId, address, phone } = checkout
    if (!prescriptionId) return navigation.popTo('EyewearCheckoutPrescription')
    if (!address || !phone) return navigation.popTo('EyewearCheckoutDelivery')
    return placeOrder({
      frameId: frame.id,
      beneficiaryUserId: wearerId,
      blueFilterSelected,
      clipOnSelected,
      prescriptionId,
      pupillaryDistance,
      address,
      contact: { phone },
    })
  }

  return (
    <ConfirmPage
      service="eyewear"
      subtitle={
        isSelf
          ? t(`${TEXTS}.ownAllowance`)
          : t(`${TEXTS}.allowance`, { firstName: beneficiary?.firstName, count: isGrownUp ? 2 : 1 })
      }
      isOrdering={isOrdering}
      footer={
        <Button size="lg" progress={isOrdering} onPress={() => void order()}>
          {t(`${TEXTS}.order`)}
        </Button>
      }
    >
      <EyewearCheckoutSummary />
    </ConfirmPage>
  )
}
