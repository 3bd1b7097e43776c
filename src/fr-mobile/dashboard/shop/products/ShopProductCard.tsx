import type { ShopProduct } from '@/api-sdk/storefront/records'

interface Props {
  product: ShopProduct
  imgWidth?: number
  imgHeight?: number
  onPress(): void
}

export function ShopProductCard(_: Props) {
  return null
}
