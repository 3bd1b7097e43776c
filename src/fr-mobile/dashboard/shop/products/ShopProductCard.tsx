import { memo } from 'react'
import type { ShopProduct } from '@/api-sdk/storefront/records'
import { BaseProductCard } from './BaseProductCard'

interface Props {
  product: ShopProduct
  imgWidth?: number
  imgHeight?: number
  onPress(product: ShopProduct): void
}

/** Shows the price of the first variant. While there is none, the product has no price. */
export const ShopProductCard = memo(function ShopProductCard({ product, onPress, ...tile }: Props) {
  const { title, infos, images, variants } = product
  const price = variants[0]?.price
  return (
    <BaseProductCard
      {...tile}
      onPress={() => onPress(product)}
      title={title}
      brand={infos.brand.name}
      imageUrl={images[0]?.url}
      price={price?.amount}
      currencyCode={price?.currencyCode}
      compareAtPrice={variants[0]?.compareAtPrice?.amount}
    />
  )
})
