import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import {
  useContactLensCartQuery,
  useIsLensCartChanging,
  type ContactLensCart,
} from '@/api-sdk/fr/contactLensCart'
import { VStack } from '@/design-system'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { usePolicyBanner } from '../../../../policy/usePolicyBanner'
import { useT, type FrScreen } from '../../../../typed'
import { CartCGV } from '../../checkout/CartCGV'
import { ContactLensCartCTAs } from './ContactLensCartCTAs'
import { ContactLensCartFooter } from './ContactLensCartFooter'
import { ContactLensCartItem } from './ContactLensCartItem'
import { HeldAllowance } from './HeldAllowance'
import { countProducts } from '../../../../shopping/lenses/countProducts'

/** The cart of the store for contact lenses. */
export default function ContactLensCartScreen({ navigation }: FrScreen<'ContactLensCart'>) {
  const cart = useContactLensCartQuery()
  const isEmpty = cart.data?.items.length === 0
  const isChanging = useIsLensCartChanging()
  // What the phone still knew may be out of date, and a line whose removal fails comes back.
  const hasNothingToShow = isEmpty && !cart.isFetching && !isChanging
  useFocusEffect(
    useCallback(() => {
      if (hasNothingToShow) navigation.popToTop()
    }, [hasNothingToShow, navigation]),
  )
  return (
    <WhenLoaded query={cart} isWaiting={isEmpty}>
      {(full) => <FullCart cart={full} />}
    </WhenLoaded>
  )
}

function FullCart({ cart }: { cart: ContactLensCart }) {
  const t = useT()
  return (
    <ScreenContainer
      title={t('contactLens:cart.title', { numberOfItems: countProducts(cart) })}
      navProps={{ banner: usePolicyBanner() }}
      footerElement={<ContactLensCartFooter cart={cart} />}
    >
      <VStack gap="$px32">
        <HeldAllowance cart={cart} />
        <ContactLensCartCTAs cart={cart} />
        {cart.items.map((item) => (
          <ContactLensCartItem key={item.id} item={item} />
        ))}
        <CartCGV />
      </VStack>
    </ScreenContainer>
  )
}
