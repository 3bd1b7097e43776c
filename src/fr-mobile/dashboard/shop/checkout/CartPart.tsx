import type { ShopCartLine } from '@/api-sdk/storefront/nodes'
import { HeadingNext, VStack } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { useT } from '../../../typed'
import { deliveryDateRange } from '../deliveryDateRange'
import { LabelWithValue } from '../LabelWithValue'
import { CartLine } from './CartLine'
import { CartRemovalAwareWrapper } from './CartRemovalAwareWrapper'
import type { ShopCartPart } from './parts'

interface Props {
  cartPart: ShopCartPart
  /** From 1. */
  cartPartIndex: number
  cartPartsCount: number
  isLeaving(line: ShopCartLine): boolean
}

export function CartPart({ cartPart, cartPartIndex, cartPartsCount, isLeaving }: Props) {
  const t = useT()
  const locale = useLanguage()
  const { deliveryEstimation, cartLines } = cartPart
  return (
    <VStack gap="$px12">
      <VStack gap="$px4">
        {cartPartsCount > 1 && (
          <HeadingNext level="h2" size="sm">
            {t('shop:shopCartScreen.part', { index: cartPartIndex, total: cartPartsCount })}
          </HeadingNext>
        )}
        {deliveryEstimation && (
          <LabelWithValue
            label={t('shop:shopCartScreen.estimatedDeliveryLabel')}
            value={deliveryDateRange({
              minDaysDelivery: deliveryEstimation[0],
              maxDaysDelivery: deliveryEstimation[1],
              locale,
            })}
          />
        )}
      </VStack>
      {cartLines.map((line) => (
        <CartRemovalAwareWrapper key={line.id} isLeaving={isLeaving(line)}>
          <CartLine {...line} />
        </CartRemovalAwareWrapper>
      ))}
    </VStack>
  )
}
