/*
 * Asks where to send the lenses, then leads on to the confirm page. The form shared with the other
 * optics pages does the work; this screen gives it the lens texts, the postal codes it must refuse
 * and the `flow` that the checkout's steps share.
 */
import { useContactLensCartQuery } from '@/api-sdk/fr/contactLensCart'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type FrScreen } from '../../../../typed'
import { CheckoutDeliveryForm } from '../../optics/delivery/CheckoutDeliveryForm'
import { deliveryDays } from '../orders/deliveryDays'
import { useLensCheckout } from './context'

/** How the postal codes overseas start, where no lenses are sent. */
const OVERSEAS = '971 973 975 972 974 976 977 978 984 986 987 988'.split(' ')

export default function DeliveryScreen({ navigation }: FrScreen<'ContactLensCheckoutDelivery'>) {
  const t = useT()
  const flow = useLensCheckout()
  // The cart has to be there first, because the description names a number of days worked out from
  // its items.
  return (
    <WhenLoaded query={useContactLensCartQuery()}>
      {({ items }) => (
        <CheckoutDeliveryForm
          service="contact_lens"
          description={t('contactLens:checkout.delivery.deliveryDescription', { count: deliveryDays(items) })}
          flow={flow}
          unsupportedPostalCodes={OVERSEAS}
          onDone={() => navigation.navigate('ContactLensCheckoutConfirm')}
        />
      )}
    </WhenLoaded>
  )
}
