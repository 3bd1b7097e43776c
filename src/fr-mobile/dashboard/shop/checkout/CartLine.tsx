import { listedSoFar } from '@/api-sdk/core'
import type { ShopCartLine } from '@/api-sdk/storefront/nodes'
import {
  BaseText,
  Box,
  HeadingNext,
  HStack,
  Icon,
  PressArea,
  SelectInput,
  shadows,
  Strike,
  VStack,
} from '@/design-system'
import { useHasLargeLetters } from '@/design-system/typography/useHasLargeLetters'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { Image } from '@/platform/Image'
import { Bone } from '@/shared/common-mobile/screens/LoadingList'
import { useRemoveFromCart, useUpdateCartLineQuantity } from '../../../shopping/cart'
import { useProduct } from '../../../shopping/catalogue'
import { formatShopPrice, toCents } from '../../../shopping/price'
import { useT } from '../../../typed'
import { useTellFailure } from './useTellFailure'
import { Veil } from './Veil'

const PICTURE = 104
const MOST = 20

/** A product that is no longer sold still shows, from what the cart knows of it, so that it can be removed. */
export function CartLine({ id, quantity, merchandise }: ShopCartLine) {
  const t = useT()
  const tellFailure = useTellFailure()
  const product = useProduct({ productId: merchandise.product.id })
  const { mutateAsync: removeLine } = useRemoveFromCart()
  const { mutateAsync: updateLine } = useUpdateCartLineQuantity()
  const { guard, isSending } = useSendGuard()
  const isStacked = useHasLargeLetters()

  const { title } = merchandise.product
  const variants = listedSoFar(product.data?.variants)
  const isSoldOut = product.data !== undefined && !variants.some((variant) => variant.id === merchandise.id)
  const isOneOfSeveral = product.data ? product.data.variantsCount > 1 : false
  const subtitle = isOneOfSeveral ? merchandise.title : product.data?.infos.subtitle
  const priceOf = ({ amount, currencyCode }: typeof merchandise.price) =>
    formatShopPrice({ amount: (toCents(amount) * quantity) / 100, currencyCode })
  const price = priceOf(merchandise.price)
  const usualPrice = merchandise.compareAtPrice && priceOf(merchandise.compareAtPrice)
  const quantities = Array.from({ length: Math.max(MOST, quantity) }, (_, index) => ({ value: index + 1 }))

  return (
    <HStack gap="$px12" sx={{ flexWrap: isStacked ? 'wrap' : 'nowrap' }}>
      <Box
        style={shadows.sm}
        sx={{ width: PICTURE, height: PICTURE, borderRadius: '$px16', backgroundColor: 'white' }}
      >
        {merchandise.image && (
          <Image
            source={merchandise.image.url}
            contentFit="cover"
            style={{ width: PICTURE, height: PICTURE, borderRadius: 16 }}
          />
        )}
      </Box>
      <VStack
        gap="$px8"
        sx={{
          flexGrow: 1,
          flexShrink: 1,
          flexBasis: isStacked ? '100%' : 0,
          justifyContent: 'space-between',
        }}
      >
        <HStack gap="$px8">
          <VStack sx={{ flex: 1 }}>
            <HeadingNext level="h3" size="xs">
              {title}
            </HeadingNext>
            {product.isLoading ? (
              <Bone width="60%" />
            ) : (
              <BaseText size="$text200" color={isSoldOut ? 'warning700HighContrast' : 'grey700'}>
                {isSoldOut ? t('shop:shopProductScreen.soldOut') : subtitle}
              </BaseText>
            )}
          </VStack>
          <PressArea
            aria-label={t('shop:shopCartScreen.remove', { product: title })}
            hitSlop={10}
            onPress={() => guard(() => removeLine({ lineId: id }).then(() => DONE, tellFailure))}
            sx={{ alignSelf: 'flex-start' }}
          >
            <Icon visual="Close" size={24} color="grey700" />
          </PressArea>
        </HStack>
        <HStack gap="$px8" sx={{ alignItems: 'center', justifyContent: 'space-between' }}>
          <HStack gap="$px8" sx={{ flexShrink: 1, flexWrap: 'wrap' }}>
            <BaseText weight="medium">{price}</BaseText>
            {usualPrice && (
              // A struck price would be read like any other.
              <Strike
                role="img"
                aria-label={t('shop:common.reducedPrice', { price, usualPrice })}
                color="grey700"
              >
                {usualPrice}
              </Strike>
            )}
          </HStack>
          <SelectInput
            aria-label={t('shop:shopCartScreen.quantity', { product: title })}
            iOSOnlySaveButtonLabel={t('shop:shopCartScreen.applyQuantity')}
            items={quantities}
            value={quantity}
            onChange={(wanted) => {
              const line = { id, merchandiseId: merchandise.id, quantity: wanted }
              void guard(() => updateLine({ line }).catch(tellFailure))
            }}
            style={{ width: 88 }}
          />
        </HStack>
      </VStack>
      {isSending && <Veil />}
    </HStack>
  )
}
