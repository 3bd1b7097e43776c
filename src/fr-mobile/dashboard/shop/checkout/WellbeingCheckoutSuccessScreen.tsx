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
  function viewOrder(id: string) {
    navigation.popToTop()
    navigation.navigate('ShopOrderScreen', { orderId: id })
  }
  return (
    <CheckoutSuccess
      title={t(`${TEXTS}.title`)}
      // The storefront doesn't always tell which order it was: only its own e-mail then shows it.
      subtitle={t(orderId ? `${TEXTS}.text` : `${TEXTS}.textWithoutOrder`)}
      viewOrderText={t(`${TEXTS}.viewOrder`)}
      onViewOrder={orderId ? () => viewOrder(orderId) : undefined}
      backToShoppingText={t(`${TEXTS}.backToShopping`)}
      // The first product may have been found in any tab.
      onClose={() => redirectToShop({ storeType: 'wellbeing' })}
    />
  )
}
