import { useRedirectToShop } from '../../../../shopping/useRedirectToShop'
import { useT, type FrScreen } from '../../../../typed'
import { CheckoutSuccess } from '../../checkout/CheckoutSuccess'

const TEXTS = 'eyewear:checkout.success'

export default function SuccessScreen({ navigation, route }: FrScreen<'EyewearCheckoutSuccess'>) {
  const t = useT()
  const orderId = route.params?.orderId
  const redirectToShop = useRedirectToShop()
  return (
    <CheckoutSuccess
      title={t(`${TEXTS}.title`)}
      subtitle={t(`${TEXTS}.text`)}
      viewOrderText={t(`${TEXTS}.viewOrder`)}
      // In place of the thanks: a stack that has just closed opens nothing any more.
      onViewOrder={orderId ? () => navigation.replace('EyewearOrder', { orderId }) : undefined}
      backToShoppingText={t(`${TEXTS}.backToShopping`)}
      onClose={() => redirectToShop()}
    />
  )
}
