import { memo } from 'react'
import type { ShopProduct } from '@/api-sdk/storefront/records'
import { cardOf } from '../../../shopping/productCard'
import { BaseProductCard } from './BaseProductCard'

interface Props {
  product: ShopProduct
  imgWidth?: number
  imgHeight?: number
  onPress(product: ShopProduct): void
}

export const ShopProductCard = memo(function ShopProductCard({ product, onPress, ...tile }: Props) {
  return <BaseProductCard {...tile} {...cardOf(product)} onPress={() => onPress(product)} />
})
