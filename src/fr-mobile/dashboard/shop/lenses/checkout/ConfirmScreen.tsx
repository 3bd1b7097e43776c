import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useContactLensCartQuery } from '@/api-sdk/fr/contactLensCart'
import type { ContactLensOrder } from '@/api-sdk/fr/contactLensOrders'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Screen, VStack } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { StayHere } from '@/shared/common-mobile/navigation/StayHere'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type FrScreen } from '../../../../typed'
import { ServiceDisruptionAlert } from '../../optics/delivery/ServiceDisruptionAlert'
import { CheckoutFooter } from './CheckoutFooter'
import { CheckoutSummary } from './CheckoutSummary'
import { useLensCheckout } from './context'
import { isThankedFor } from './steps'
import { usePlaceOrder } from './usePlaceOrder'

/** The last look at an order, which can still be changed. */
export default function ConfirmScreen({ navigation }: FrScreen<'ContactLensCheckoutConfirm'>) {
  const t = useT()
  const { guessGender, firstName, lastName } = useCurrentUser()
  const { prescriptionId, address, phone } = useLensCheckout().checkout
  const cart = useContactLensCartQuery()

  function goOn(order: ContactLensOrder) {
    // Nothing that led to the order is to be seen again.
    navigation.navigate('Dashboard')
    if (isThankedFor(order)) navigation.navigate('ContactLensCheckoutSuccess', { orderId: order.id })
    else navigation.navigate('ContactLensOrder', { orderId: order.id, paysNow: true })
  }
  const { placeOrder, findPlaced, isOrdering } = usePlaceOrder(goOn)

  function order() {
    if (!address || !phone) return navigation.navigate('ContactLensCheckoutDelivery')
    return placeOrder({
      address,
      contact: { phone },
      gender: guessGender ?? 'M',
      firstName: firstName ?? '',
      lastName: lastName ?? '',
      prescriptionId: prescriptionId ?? '',
    })
  }

  const leave = useLatest(async () => {
    const placed = await findPlaced().catch(() => undefined)
    if (placed) goOn(placed)
    else navigation.getParent()?.goBack()
  })
  // Either the member took the last thing out, or an order that seemed to fail has emptied the cart.
  const hasNothingLeft = cart.data?.items.length === 0 && !cart.isFetching && !isOrdering
  useFocusEffect(
    useCallback(() => {
      if (hasNothingLeft) void leave.current()
    }, [hasNothingLeft, leave]),
  )

  const title = t('contactLens:checkout.confirmation.title')
  return (
    <WhenLoaded query={cart}>
      {(full) => (
        <Screen.Container backgroundColor="white">
          {isOrdering && <StayHere />}
          <Screen.Nav
            title={t('kivoShop:checkout.title')}
            alwaysShowTitle
            leftItem={<Screen.BackButton onPress={isOrdering ? () => {} : undefined} />}
          />
          <Screen.ScrollView>
            <Screen.Title title={title} />
            {/* What is being ordered can't be changed. */}
            <VStack
              gap="$px32"
              sx={{
                paddingHorizontal: '$px16',
                paddingBottom: '$px24',
                pointerEvents: isOrdering ? 'none' : 'auto',
              }}
            >
              <ServiceDisruptionAlert service="contact_lens" />
              <CheckoutSummary cart={full} />
            </VStack>
          </Screen.ScrollView>
          <Screen.FixedActionArea>
            <CheckoutFooter cart={full} isOrdering={isOrdering} onOrder={() => void order()} />
          </Screen.FixedActionArea>
        </Screen.Container>
      )}
    </WhenLoaded>
  )
}
