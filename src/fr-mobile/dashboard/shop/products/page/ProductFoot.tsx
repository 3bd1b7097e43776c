import { useShopifyDiscounts } from '@/api-sdk/fr/shop'
import type { ShopVariant } from '@/api-sdk/storefront/records'
import { Button, HStack, Screen, Text, TooltipNext, VStack } from '@/design-system'
import { formatShopPrice } from '../../../../shopping/price'
import { useT } from '../../../../typed'
import { useAddToCart } from './useAddToCart'

interface Props {
  /** The chosen one, while it is in stock. */
  variant: ShopVariant | undefined
  /** Something of the product is in stock. */
  isSold: boolean
}

/** What the chosen variant costs, and the way to buy it. */
export function ProductFoot({ variant, isSold }: Props) {
  const t = useT()
  const { isAdding, addToCart } = useAddToCart()
  // The cart, which often follows, needs them at once.
  useShopifyDiscounts()
  return (
    <Screen.FixedActionArea>
      <HStack gap="$px16" sx={{ alignItems: 'center', justifyContent: 'space-between', flexWrap: 'wrap' }}>
        {variant ? (
          <Price variant={variant} />
        ) : (
          <Text color="grey700" sx={{ flexShrink: 1 }}>
            {t(isSold ? 'shop:shopProductScreen.variantSoldOut' : 'shop:shopProductScreen.soldOut')}
          </Text>
        )}
        <Button
          size="lg"
          disabled={!variant}
          progress={isAdding}
          onPress={() => variant && addToCart({ merchandiseId: variant.id, quantity: 1 })}
          sx={{ flexGrow: 1 }}
        >
          {t('shop:shopProductScreen.addToCart')}
        </Button>
      </HStack>
    </Screen.FixedActionArea>
  )
}

function Price({ variant: { price, compareAtPrice } }: { variant: ShopVariant }) {
  const t = useT()
  const amount = (
    <Text size="size18" weight="medium">
      {formatShopPrice(price)}
    </Text>
  )
  if (!compareAtPrice || compareAtPrice.amount <= price.amount) return amount
  const listed = formatShopPrice(compareAtPrice)
  const explanation = t('shop:shopProductScreen.popover', { price: listed })
  return (
    <TooltipNext label={explanation} aria-label={`${formatShopPrice(price)} ${listed}, ${explanation}`}>
      <VStack>
        {amount}
        <Text size="size14" color="grey700" sx={{ textDecorationLine: 'line-through' }}>
          {listed}
        </Text>
      </VStack>
    </TooltipNext>
  )
}
