import type { ShopCart } from '@/api-sdk/storefront/nodes'
import { Screen, VStack } from '@/design-system'
import { useHasLargeLetters } from '@/design-system/typography/useHasLargeLetters'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useCart } from '../../../shopping/cart'
import { useT } from '../../../typed'
import { EmptyCartPlaceholder } from '../cart/EmptyCartPlaceholder'
import { BerriesSection } from './BerriesSection'
import { CartCGV } from './CartCGV'
import { CartHeader } from './CartHeader'
import { CartPart } from './CartPart'
import { CartTotal } from './CartTotal'
import { partsOf } from './parts'
import { useDiscount } from './useDiscount'
import { useLeavingLines } from './useLeavingLines'
import { usePayment } from './usePayment'

/** The cart of the wellbeing store. */
export default function ShopCartScreen() {
  const payment = usePayment()
  return (
    <WhenLoaded query={useCart()}>
      {(cart) => (cart?.lines.nodes.length ? <FullCart cart={cart} {...payment} /> : <EmptyCart />)}
    </WhenLoaded>
  )
}

function EmptyCart() {
  const t = useT()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={t('shop:shopCartScreen.title')} leftItem={<Screen.BackButton />} />
      <EmptyCartPlaceholder />
    </Screen.Container>
  )
}

function FullCart({ cart, pay, isPaying }: { cart: ShopCart } & ReturnType<typeof usePayment>) {
  const t = useT()
  const discount = useDiscount(cart, isPaying)
  const { lines, isLeaving } = useLeavingLines(cart)
  const parts = partsOf(lines)
  // At the foot, large letters would leave no room for the cart.
  const hasLargeLetters = useHasLargeLetters()
  const total = (
    <CartTotal
      cart={cart}
      isChanging={discount.isChanging}
      isPaying={isPaying}
      onPay={() => void pay(cart, discount)}
    />
  )
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={t('shop:shopCartScreen.title')} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <CartHeader partsCount={parts.length} />
        <Screen.Wrapper>
          {/* What is being paid can't be changed. */}
          <VStack gap="$px24" sx={{ paddingBottom: '$px24', pointerEvents: isPaying ? 'none' : 'auto' }}>
            {parts.map((cartPart, index) => (
              <CartPart
                key={cartPart.cartLines[0]?.id}
                cartPart={cartPart}
                cartPartIndex={index + 1}
                cartPartsCount={parts.length}
                isLeaving={isLeaving}
              />
            ))}
            <BerriesSection cart={cart} discount={discount} />
            <CartCGV />
            {hasLargeLetters && total}
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
      {!hasLargeLetters && <Screen.FixedActionArea>{total}</Screen.FixedActionArea>}
    </Screen.Container>
  )
}
