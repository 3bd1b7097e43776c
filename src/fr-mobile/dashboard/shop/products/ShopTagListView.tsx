import type { ShopTag } from '@/api-sdk/storefront/records'

export function ShopTagListView(_: { tags: readonly ShopTag[] }) {
  return null
}
