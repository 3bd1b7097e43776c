import { useRedirectToShop } from '../../../../shopping/useRedirectToShop'
import { useT, type FrScreen } from '../../../../typed'
import { CheckoutSuccess } from '../../checkout/CheckoutSuccess'

const TEXTS = 'contactLens:checkout.success'

export default function SuccessScreen({ navigation, route }: FrScreen<'ContactLensCheckoutSuccess'>) {
  const t = useT()
  const orderId = route.params?.orderId
  const redirectToShop = useRedirectToShop()
  // The order may have been opened from any tab, by a notification.
  const close = () => redirectToShop({ storeType: 'contactLenses' })
  // In place of the thanks: a stack that has just closed opens nothing any more.
  const viewOrder = orderId ? () => navigation.replace('ContactLensOrder', { orderId }) : undefined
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
