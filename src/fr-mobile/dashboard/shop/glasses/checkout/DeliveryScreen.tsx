import { useAddressQuery, useCurrentUser } from '@/api-sdk/fr/profile/user'
import { fullNameOf } from '@/foundation/strings'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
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
  const { checkout, updateCheckout } = useGlassesCheckout()
  const user = useCurrentUser()
  const { isSelf } = useWearer()
  const home = useAddressQuery(user.id)

  if (home.data === undefined) return <PendingPage queries={[home]} title={t('kivoShop:checkout.title')} />
  // Whoever orders takes the parcel in, also a child's.
  const recipientName = fullNameOf(user)
  return (
    <CheckoutDeliveryForm
      service="eyewear"
      header={<EyewearValuePropositions />}
      description={
        isSelf
          ? t('eyewear:checkout.delivery.deliveryDescription')
          : t('eyewear:checkout.delivery.deliveryDescriptionForBeneficiary', {
              name: checkout.beneficiary?.firstName,
            })
      }
      initial={{
        phone: checkout.phone ?? user.phone,
        ...(checkout.address ?? { ...home.data, recipientName }),
      }}
      unsupportedPostalCodes={UNSERVED}
      longerDeliveryPostalCodes={SLOWER}
      onSubmit={(delivery) => {
        updateCheckout(delivery)
        navigation.navigate('EyewearCheckoutConfirm')
      }}
    />
  )
}
