import { useContactLensCartQuery } from '@/api-sdk/fr/contactLensCart'
import { useAddressQuery, useCurrentUser } from '@/api-sdk/fr/profile/user'
import { fullNameOf } from '@/foundation/strings'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type FrScreen } from '../../../../typed'
import { CheckoutDeliveryForm } from '../../optics/delivery/CheckoutDeliveryForm'
import { deliveryDays } from '../orders/deliveryDays'
import { useLensCheckout } from './context'

/** How the postal codes overseas start, where no lenses are sent. */
const OVERSEAS = '971 973 975 972 974 976 977 978 984 986 987 988'.split(' ')

export default function DeliveryScreen({ navigation }: FrScreen<'ContactLensCheckoutDelivery'>) {
  const t = useT()
  const { checkout, updateCheckout } = useLensCheckout()
  const user = useCurrentUser()
  const home = useAddressQuery(user.id)
  const { data: cart } = useContactLensCartQuery()

  if (home.data === undefined) return <PendingPage queries={[home]} title={t('kivoShop:checkout.title')} />
  const recipientName = fullNameOf(user)
  return (
    <CheckoutDeliveryForm
      service="contact_lens"
      description={t('contactLens:checkout.delivery.deliveryDescription', {
        count: deliveryDays(cart?.items ?? []),
      })}
      initial={{
        phone: checkout.phone ?? user.phone,
        ...(checkout.address ?? { ...home.data, recipientName }),
      }}
      unsupportedPostalCodes={OVERSEAS}
      onSubmit={(delivery) => {
        updateCheckout(delivery)
        navigation.navigate('ContactLensCheckoutConfirm')
      }}
    />
  )
}
