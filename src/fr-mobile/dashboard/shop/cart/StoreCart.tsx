import { Button, HeadingNext, VStack } from '@/design-system'
import type { Store } from '../../../shopping/stores'
import { useT } from '../../../typed'
import { LabelWithValue } from '../LabelWithValue'
import { BaseCartProductsListing } from './BaseCartProductsListing'

interface Props {
  cart: NonNullable<Store['cart']>
  /** Leads to the store's own cart. */
  onPress(): void
}

/** What waits in the cart of one store, among those of several. */
export function StoreCart({ cart, onPress }: Props) {
  const t = useT()
  const summary = cart.useSummary()
  if (!summary) return null
  return (
    <VStack gap="$px16">
      <VStack gap="$px4">
        <HeadingNext level="h2" size="sm">
          {t(cart.section)}
        </HeadingNext>
        {summary.delivery && (
          <LabelWithValue label={t('kivoShop:cart.deliveryLabel')} value={summary.delivery} />
        )}
        <LabelWithValue
          isBold
          label={t(
            summary.delivery ? 'kivoShop:cart.totalAmountLabel' : 'kivoShop:cart.totalWithoutDelivery',
          )}
          value={summary.total}
        />
      </VStack>
      <BaseCartProductsListing products={summary.products} onPress={onPress} />
      <Button
        size="sm"
        variant="secondary"
        aria-label={`${t('kivoShop:cart.proceedToCheckout')}, ${t(cart.section)}`}
        onPress={onPress}
      >
        {t('kivoShop:cart.proceedToCheckout')}
      </Button>
    </VStack>
  )
}
