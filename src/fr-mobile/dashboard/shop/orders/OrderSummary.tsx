import { useEffect, type ReactNode } from 'react'
import type { ShopifyOrder } from '@/api-sdk/fr/shop'
import { Alert, Emoji, HeadingNext, HStack, Text, VStack } from '@/design-system'
import { isDefined } from '@/foundation/isDefined'
import { Logger } from '@/foundation/logger'
import { formatOwnPhoneNumber } from '../../../identity/masks'
import { formatShopPrice, type ShopAmount } from '../../../shopping/price'
import { useT } from '../../../typed'
import { useOrderQuestion } from '../optics/useOrderQuestion'
import { townLine } from '../townLine'
import { OrderPart } from './OrderPart'
import { orderParts } from './orderParts'

interface Props {
  order: ShopifyOrder
}

export function OrderSummary({ order }: Props) {
  const parts = orderParts(order)
  useEffect(() => {
    for (const { id, product } of order.lineItems ?? [])
      if (!product.brand?.supplier) Logger.warn('ShopOrderScreen: supplier not found for line', { id })
  }, [order.lineItems])
  return (
    <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
      {order.cancelledAt ? <Canceled order={order} /> : null}
      {parts.map((part, index) => (
        <OrderPart
          key={part.lineItems[0]?.id}
          order={order}
          orderPart={part}
          orderPartIndex={index + 1}
          orderPartsCount={parts.length}
        />
      ))}
      <PaymentSummary order={order} />
      {order.shippingAddress && <AddressSummary address={order.shippingAddress} />}
    </VStack>
  )
}

function Canceled({ order }: Props) {
  const t = useT()
  const link = useOrderQuestion(order)
  return (
    <Alert
      color="grey"
      icon={<Emoji visual="😢" />}
      title={t('contactLens:order.status.canceled')}
      description={t.rich('contactLens:order.status.canceledSubtitle', { link })}
    />
  )
}

function PaymentSummary({ order }: Props) {
  const t = useT()
  const link = useOrderQuestion(order)
  const { cancelledAt, subtotalPrice, totalShippingPrice, totalPrice, totalRefunded } = order
  const refunded = Number(totalRefunded?.amount ?? 0)
  // Berries may have paid for all of it.
  const paid = Number(typeof totalPrice === 'object' ? totalPrice?.amount : totalPrice)
  return (
    <VStack gap="$px8">
      <SectionTitle>{t('shop:shopOrderScreen.paymentSectionTitle')}</SectionTitle>
      <Sum label={t('shop:shopOrderScreen.subtotal')} value={subtotalPrice} />
      <Sum label={t('shop:shopOrderScreen.shipping')} value={totalShippingPrice} />
      <Sum label={t('shop:shopOrderScreen.total')} value={totalPrice} isStrong />
      {refunded > 0 && (
        <Sum
          label={t('shop:shopOrderScreen.refunded')}
          value={{ amount: -refunded, currencyCode: totalRefunded?.currencyCode }}
          isStrong
        />
      )}
      {cancelledAt && refunded === 0 && totalPrice && paid > 0 && (
        <Text>
          {t.rich(
            'contactLens:order.summary.canceled',
            { link },
            { amount: formatShopPrice(totalPrice, undefined, 2) },
          )}
        </Text>
      )}
    </VStack>
  )
}

interface SumProps {
  label: string
  value: ShopAmount | null | undefined
  isStrong?: boolean
}

function Sum({ label, value, isStrong }: SumProps) {
  if (!isDefined(value)) return null
  const weight = isStrong ? 'medium' : 'regular'
  return (
    <HStack gap="$px12" sx={{ justifyContent: 'space-between' }}>
      <Text weight={weight} sx={{ flexShrink: 1 }}>
        {label}
      </Text>
      <Text weight={weight} sx={{ fontVariant: ['tabular-nums'] }}>
        {formatShopPrice(value, undefined, 2)}
      </Text>
    </HStack>
  )
}

function AddressSummary({ address }: { address: NonNullable<ShopifyOrder['shippingAddress']> }) {
  const t = useT()
  const { name, address1, address2, zip, city, country, phone } = address
  const town = townLine(zip, city, country)
  const lines = [name, address1, address2, town, formatOwnPhoneNumber(phone)].filter(Boolean)
  return (
    <VStack gap="$px8">
      <SectionTitle>{t('shop:shopOrderScreen.addressSectionTitle')}</SectionTitle>
      <Text>{lines.join('\n')}</Text>
    </VStack>
  )
}

const SectionTitle = ({ children }: { children: ReactNode }) => (
  <HeadingNext level="h2" size="sm">
    {children}
  </HeadingNext>
)
