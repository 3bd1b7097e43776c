import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { useContactLensCartQuery } from '@/api-sdk/fr/contactLensCart'
import { useEyewearUserEligibilityQuery } from '@/api-sdk/fr/eyewear'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { FrScreen } from '../../../../typed'
import { LensCheckoutProvider } from './context'
import { firstStep } from './steps'

/** From the cart to the order. It leaves at once when there is nothing to order, or the store is closed to the member. */
export default function ContactLensCheckoutNavigator({ navigation }: FrScreen<'ContactLensCheckout'>) {
  const eligibility = useEyewearUserEligibilityQuery()
  const cart = useContactLensCartQuery({ enabled: eligibility.data?.canAccessStore === true })
  // Held from then on: the order empties the cart.
  const [first, setFirst] = useState<ReturnType<typeof firstStep>>()
  const canOrder = eligibility.data?.canAccessStore && cart.data && cart.data.items.length > 0
  if (!first && canOrder) setFirst(firstStep(cart.data))

  // What the phone still knew may be out of date.
  const isClosed = eligibility.data?.canAccessStore === false && !eligibility.isFetching
  const isEmpty = cart.data?.items.length === 0 && !cart.isFetching
  const hasNothingToDo = !first && (isClosed || isEmpty)
  useFocusEffect(
    useCallback(() => {
      if (hasNothingToDo) navigation.goBack()
    }, [hasNothingToDo, navigation]),
  )

  if (!first) return <PendingPage queries={[eligibility, cart]} />
  return (
    <LensCheckoutProvider>
      <Stack first={first} />
    </LensCheckoutProvider>
  )
}
