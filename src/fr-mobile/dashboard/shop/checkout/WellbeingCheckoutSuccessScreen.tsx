import { useRedirectToShop } from '../../../shopping/useRedirectToShop'
import { useT, type FrScreen } from '../../../typed'
import { CheckoutSuccess } from './CheckoutSuccess'

const TEXTS = 'kivoShop:wellbeingCheckoutSuccess'

export default function WellbeingCheckoutSuccessScreen({
  navigation,
  route,
}: FrScreen<'WellbeingCheckoutSuccess'>) {
  const t = useT()
  const orderId = route.params?.orderId
  const redirectToShop = useRedirectToShop()
  function viewOrder() {
    navigation.popToTop()
    if (orderId) navigation.navigate('ShopOrderScreen', { orderId })
  }
  return (
    <CheckoutSuccess
      title={t(`${TEXTS}.title`)}
      subtitle={t(`${TEXTS}.text`)}
      viewOrderText={t(`${TEXTS}.viewOrder`)}
      onViewOrder={viewOrder}
      backToShoppingText={t(`${TEXTS}.backToShopping`)}
      // The first product may have been found in any tab.
      onClose={() => redirectToShop({ storeType: 'wellbeing' })}
    />
  )
}
