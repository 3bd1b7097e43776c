import type { ReactNode } from 'react'
import { useLoaded } from '@/foundation/useLoaded'
import { loadShopOrVouchers } from './feature'

/** Small on purpose: a start loads it with the walk's settings, but the shop only once it is to show. */
export function ShopOrVouchersLater({ vouchers }: { vouchers: ReactNode }) {
  const shop = useLoaded(loadShopOrVouchers)
  return shop && <shop.ShopOrVouchers vouchers={vouchers} />
}
