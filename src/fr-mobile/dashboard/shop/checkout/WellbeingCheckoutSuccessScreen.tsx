import { useT, type FrScreen } from '../../../typed'
import { CheckoutSuccess } from './CheckoutSuccess'

const TEXTS = 'kivoShop:wellbeingCheckoutSuccess'

export default function WellbeingCheckoutSuccessScreen({
  navigation,
  route,
}: FrScreen<'WellbeingCheckoutSuccess'>) {
  const t = useT()
  const orderId = route.params?.orderId
  const close = () => navigation.popToTop()
  function viewOrder() {
    close()
    if (orderId) navigation.navigate('ShopOrderScreen', { orderId })
  }
  return (
    <CheckoutSuccess
      title={t(`${TEXTS}.title`)}
      subtitle={t(`${TEXTS}.text`)}
      viewOrderText={t(`${TEXTS}.viewOrder`)}
      onViewOrder={viewOrder}
      backToShoppingText={t(`${TEXTS}.backToShopping`)}
      onClose={close}
    />
  )
}
