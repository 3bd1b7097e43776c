import { useEffect, useState } from 'react'
import { ContactLensCartItemType, type NewCartItem } from '@/api-sdk/fr/contactLensCart'
import type { ContactLensProduct } from '@/api-sdk/fr/contactLenses'
import { BaseText, Box, HStack } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useT } from '../../../../typed'
import { AddToCartQuantitySelectInput } from './AddToCartQuantitySelectInput'
import { useQuantityLabel } from './useQuantityLabel'

export interface FormProps {
  product: ContactLensProduct
  /** Told at the start and after each change. Nothing while a lens is still being looked up. */
  onSelect(items: NewCartItem[] | undefined): void
}

export function AddSolutionToCartForm({ product, onSelect }: FormProps) {
  const t = useT()
  const formatLabel = useQuantityLabel(product.price)
  const [quantity, setQuantity] = useState(1)
  const { sku } = product
  const report = useLatest(onSelect)
  useEffect(
    () => report.current(sku ? [{ sku, type: ContactLensCartItemType.Solution, quantity }] : []),
    [report, sku, quantity],
  )
  const label = t('contactLens:product.addToCart.quantity')
  return (
    <HStack gap="$px8" sx={{ alignItems: 'center' }}>
      <BaseText aria-hidden sx={{ width: '30%' }}>
        {label}
      </BaseText>
      <Box sx={{ flex: 1 }}>
        <AddToCartQuantitySelectInput
          aria-label={label}
          max={product.maxQuantityToOrder}
          value={quantity}
          onChange={setQuantity}
          formatLabel={formatLabel}
        />
      </Box>
    </HStack>
  )
}
