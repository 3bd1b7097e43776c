import type { ReactNode } from 'react'
import type { ShopCart } from '@/api-sdk/storefront/nodes'
import { BaseText, Button, HStack, Strike, VStack } from '@/design-system'
import { cartSums } from '../../../shopping/cartSums'
import { useShopMetadata } from '../../../shopping/catalogue'
import { formatShopPrice } from '../../../shopping/price'
import { useT } from '../../../typed'
import { Veil } from './Veil'

interface LineProps {
  label: string
  isTotal?: boolean
  /** What a screen reader says in place of the amounts. */
  spoken?: string
  children: ReactNode
}

function Line({ label, isTotal, spoken, children }: LineProps) {
  const text = isTotal ? ({ size: '$text400', weight: 'medium' } as const) : ({ size: '$text200' } as const)
  return (
    <HStack accessible gap="$px12" sx={{ alignItems: 'baseline', justifyContent: 'space-between' }}>
      <BaseText {...text} color={isTotal ? undefined : '$grey700'} sx={{ flexShrink: 1 }}>
        {label}
      </BaseText>
      <BaseText {...text} {...(spoken && { role: 'img', 'aria-label': spoken })} align="right">
        {children}
      </BaseText>
    </HStack>
  )
}

interface Props {
  cart: ShopCart
  /** The discount is being applied or taken away. */
  isChanging: boolean
  isPaying: boolean
  onPay(): void
}

/** What the cart costs. The storefront works out the total, and adds the delivery at its checkout. */
export function CartTotal({ cart, isChanging, isPaying, onPay }: Props) {
  const t = useT()
  const fees = useShopMetadata().data?.deliveryFees
  const sums = cartSums(cart, fees)
  const { subtotalAmount, totalAmount } = cart.cost
  const subtotal = formatShopPrice(subtotalAmount)
  const money = (cents: number) => formatShopPrice(cents / 100, totalAmount.currencyCode)
  const usualPrice = money(sums.listed)
  const isReduced = usualPrice !== subtotal
  return (
    <VStack gap="$px12">
      <VStack gap="$px4">
        {fees && (
          <Line
            label={t('shop:shopCartScreen.cartTotal.subtotal')}
            spoken={isReduced ? t('shop:common.reducedPrice', { price: subtotal, usualPrice }) : undefined}
          >
            {isReduced && <Strike color="grey700">{usualPrice} </Strike>}
            {subtotal}
          </Line>
        )}
        {sums.discount > 0 && (
          <Line label={t('shop:shopCartScreen.cartTotal.discount')}>{money(-sums.discount)}</Line>
        )}
        {fees && (
          <Line
            label={t('shop:shopCartScreen.cartTotal.delivery', {
              price: formatShopPrice(fees.freeFrom ?? 0, totalAmount.currencyCode),
            })}
          >
            {money(sums.delivery)}
          </Line>
        )}
        <Line isTotal label={t('shop:shopCartScreen.cartTotal.total')}>
          {formatShopPrice(totalAmount)}
        </Line>
        {isChanging && <Veil />}
      </VStack>
      <Button size="lg" progress={isPaying} onPress={onPay}>
        {t('shop:shopCartScreen.cartTotal.cta')}
      </Button>
    </VStack>
  )
}
