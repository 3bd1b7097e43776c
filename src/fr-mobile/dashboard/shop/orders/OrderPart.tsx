import type { ShopifyOrder, ShopifyOrderLine } from '@/api-sdk/fr/shop'
import { Box, HeadingNext, HStack, Text, VStack } from '@/design-system'
import { createDate } from '@/foundation/dates'
import { isDefined } from '@/foundation/isDefined'
import { useLanguage } from '@/foundation/texts'
import { Image } from '@/platform/Image'
import { formatShopPrice } from '../../../shopping/price'
import { useT } from '../../../typed'
import { deliveryDateRange } from '../deliveryDateRange'
import { LabelWithValue } from '../LabelWithValue'
import type { ShopOrderPart } from './orderParts'

interface Props {
  order: ShopifyOrder
  orderPart: ShopOrderPart
  /** From 1. */
  orderPartIndex: number
  orderPartsCount: number
}

export function OrderPart({ order, orderPart, orderPartIndex, orderPartsCount }: Props) {
  const t = useT()
  const language = useLanguage()
  const days = orderPart.supplier?.deliveryEstimation
  return (
    <VStack gap="$px12">
      {orderPartsCount > 1 && (
        <HeadingNext level="h2" size="sm">
          {t('shop:shopOrderScreen.part', { index: orderPartIndex, total: orderPartsCount })}
        </HeadingNext>
      )}
      {days && !order.cancelledAt && (
        <LabelWithValue
          label={t('shop:shopOrderScreen.estimatedDeliveryLabel')}
          value={deliveryDateRange({
            minDaysDelivery: days[0],
            maxDaysDelivery: days[1],
            locale: language,
            dateRef: createDate(order.createdAt),
          })}
        />
      )}
      {orderPart.lineItems.map((line) => (
        <OrderLineItem key={line.id} {...line} currencyCode={order.currencyCode} />
      ))}
    </VStack>
  )
}

function OrderLineItem(props: ShopifyOrderLine & Pick<ShopifyOrder, 'currencyCode'>) {
  const { quantity, product, variant, image, currencyCode } = props
  const unitPrice = variant?.price
  const price = (amount: number) => formatShopPrice(amount, currencyCode ?? undefined)
  const kind = product.variantsCount > 1 ? variant?.title : product.subtitle
  return (
    <HStack gap="$px12" sx={{ alignItems: 'center' }}>
      <Box
        sx={{
          width: 96,
          height: 96,
          borderWidth: 1,
          borderColor: 'grey100',
          borderRadius: '$px16',
          overflow: 'hidden',
        }}
      >
        {image && <Image source={image.url} accessibilityLabel="" style={{ width: 94, height: 94 }} />}
      </Box>
      <VStack sx={{ flex: 1 }}>
        <Text weight="medium">{product.title}</Text>
        {[product.brand?.name, kind].filter(Boolean).map((line) => (
          <Text key={line} size="size14" color="grey700">
            {line}
          </Text>
        ))}
        <Text size="size14">
          {isDefined(unitPrice)
            ? `${price(unitPrice)}${quantity > 1 ? ` x ${quantity} (${price(unitPrice * quantity)})` : ''}`
            : `x ${quantity}`}
        </Text>
      </VStack>
    </HStack>
  )
}
