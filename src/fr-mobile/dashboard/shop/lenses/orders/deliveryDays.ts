import type { ContactLensOrder } from '@/api-sdk/fr/contactLensOrders'

/** While no product says how long it takes. */
const USUAL = 6

/** Everything leaves together, so the slowest product counts. */
export function deliveryDays(items: Pick<ContactLensOrder['items'][number], 'product'>[]) {
  const days = items.flatMap(({ product }) => product.deliveryTimeInDays ?? [])
  return days.length ? Math.max(...days) : USUAL
}
