/*
 * Shows the order for a last look and places it. The page works from `seen`, its own hold on the
 * cart, which follows the real one except while an order is being placed. A press checks that the
 * checkout's choices are still complete, sends the member back to the step that lacks something,
 * or else places the order, after which `goOn` picks the next page. If the cart turns out to be
 * empty, the page leaves by itself.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { useContactLensCartQuery, useIsLensCartChanging } from '@/api-sdk/fr/contactLensCart'
import type { ContactLensOrder } from '@/api-sdk/fr/contactLensOrders'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Button } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type FrScreen } from '../../../../typed'
import { ConfirmPage } from '../../optics/ConfirmPage'
import { CoveredTotal } from '../cart/CoveredTotal'
import { CheckoutSummary } from './CheckoutSummary'
import { useLensCheckout } from './context'
import { firstStep, isThankedFor } from './steps'
import { usePlaceOrder } from './usePlaceOrder'

const TEXTS = 'contactLens:checkout.confirmation'

export default function ConfirmScreen({ navigation }: FrScreen<'ContactLensCheckoutConfirm'>) {
  const t = useT()
  const { guessGender, firstName, lastName } = useCurrentUser()
  const { prescriptionId, address, phone } = useLensCheckout().checkout
  const cart = useContactLensCartQuery()
  const isChanging = useIsLensCartChanging()
  // Undefined when the cart hasn't loaded yet. It is filled during a later render.
  const [seen, setSeen] = useState(cart.data)

  function goOn(order: ContactLensOrder, isOutdated: boolean) {
    // Nothing that led to the order is to be seen again.
    navigation.navigate('Dashboard')
    // Three ways on: an order to give thanks for, if not outdated, gets the success page; any
    // other that isn't outdated opens with `paysNow` true; an outdated one opens with `paysNow`
    // false.
    if (isThankedFor(order) && !isOutdated)
      navigation.navigate('ContactLensCheckoutSuccess', { orderId: order.id })
    else navigation.navigate('ContactLensOrder', { orderId: order.id, paysNow: !isOutdated })
  }
  // It is given `seen` and not the latest data, so what is ordered is the cart that the member is
  // looking at.
  const { placeOrder, openPlaced, isOrdering } = usePlaceOrder(seen, goOn)
  // The order empties the cart, but what is being ordered stays on the page.
  if (!isOrdering && seen !== cart.data) setSeen(cart.data)

  // The checks follow the steps of the checkout, so with both prescription and address lacking,
  // the prescription is asked for first. A cart that doesn't start with that step may go without
  // one, and an empty id is then sent.
  function order() {
    // Lenses may have come into the cart on another phone.
    if (seen && firstStep(seen) === 'ContactLensCheckoutPrescription' && !prescriptionId)
      return navigation.navigate('ContactLensCheckoutPrescription')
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

  // Held in a ref so that the effect below calls the newest version without running again each
  // time this function is made anew. It first looks for an order that did go through, and closes
  // the checkout only if none is opened.
  const leave = useLatest(async () => {
    // It may be from another day's cart, so its payment waits for a press.
    if (!(await openPlaced())) navigation.getParent()?.goBack()
  })
  // Either the member took the last thing out, or an order that seemed to fail has emptied the cart.
  const hasNothingLeft = cart.data?.items.length === 0 && !cart.isFetching && !isChanging && !isOrdering
  // Runs when the page gets the focus, or when the flag turns while it has it. A page lying under
  // another one therefore doesn't navigate. The flag stays false during a fetch, a cart change or
  // an order, as an empty cart isn't final then.
  useFocusEffect(
    useCallback(() => {
      if (hasNothingLeft) void leave.current()
    }, [hasNothingLeft, leave]),
  )

  return (
    <WhenLoaded query={cart}>
      {(latest) => {
        // The fallback covers the case in which nothing has been held yet. Everything below must
        // read `shown`, or the sum on the button and the items could come from two different
        // carts.
        const shown = seen ?? latest
        return (
          <ConfirmPage
            service="contact_lens"
            subtitle={prescriptionId ? t(`${TEXTS}.compare`) : undefined}
            isOrdering={isOrdering}
            footer={
              <>
                <Button size="lg" progress={isOrdering || isChanging} onPress={() => void order()}>
                  {shown.outOfPocket > 0
                    ? t(`${TEXTS}.proceedToPayment`, {
                        amount: formatCentsAmountWithCurrency(shown.outOfPocket),
                      })
                    : t(`${TEXTS}.processCheckout`)}
                </Button>
                <CoveredTotal cart={shown} />
              </>
            }
          >
            <CheckoutSummary cart={shown} />
          </ConfirmPage>
        )
      }}
    </WhenLoaded>
  )
}
