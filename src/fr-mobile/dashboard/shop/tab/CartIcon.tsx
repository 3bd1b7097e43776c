import { useShopCarts } from '../../../shopping/useShopCarts'
import { useT } from '../../../typed'
import { HeaderIcon } from './HeaderIcon'

/** Opens the member's cart, and tells how many products it holds. Nothing for who may buy nothing. */
export function CartIcon() {
  const t = useT()
  const { hasCart, nbProducts, redirectToCart } = useShopCarts()
  if (!hasCart) return null
  return (
    <HeaderIcon
      visual="StoreBasket"
      label={nbProducts ? t('kivoShop:header.fullCart', { count: nbProducts }) : t('kivoShop:cart.title')}
      color={nbProducts ? 'action' : 'grey800'}
      quantity={nbProducts}
      onPress={() => redirectToCart()}
    />
  )
}
