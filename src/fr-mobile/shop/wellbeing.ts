import { useShopEligibility, useShopifyOrders } from '@/api-sdk/fr/shop'
import { formatDay } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useStoredBoolean } from '@/foundation/stored'
import { useT } from '../typed'
import { countProducts, useCart } from './cart'
import { cartSums } from './cartSums'
import { useShopCollections, useShopMetadata } from './catalogue'
import { toCents } from './price'
import type { Store } from './stores'

/** Set once the store has been opened on this phone. */
export const VISITED_KEY = 'USER_HAS_VISITED_WELLBEING_STORE'

/** What the storefront sells for a member's health. */
export const wellbeing: Store = {
  type: 'wellbeing',
  title: 'kivoShop:tabs.wellbeing',
  trackedAs: 'ShopWellbeing',
  useAccess({ enabled }) {
    const { data, isFetched } = useShopEligibility({ enabled })
    return { isFetched, isAllowed: data?.canAccessJourney === true }
  },
  useCatalogue({ enabled }) {
    const { data, isFetched, isError, refetch } = useShopCollections({ enabled })
    return { isFetched, isEmpty: !data?.length, hasFailed: isError && !data, refetch }
  },
  useIsNew: () => !useStoredBoolean(VISITED_KEY)[0],
  content: () => import('../dashboard/shop/wellbeing/WellbeingNav'),
  cart: {
    finish: {
      emoji: '🍎',
      title: 'kivoShop:cart.finish.wellbeing.title',
      subtitle: 'kivoShop:cart.finish.wellbeing.subtitle',
    },
    section: 'kivoShop:cart.sections.wellbeing',
    target: { name: 'ShopCartScreen' },
    useCount({ enabled }) {
      const { data, isFetched } = useCart({ enabled })
      return { isFetched, count: countProducts(data) }
    },
    useSummary() {
      const t = useT()
      const cart = useCart().data
      const metadata = useShopMetadata()
      if (!cart || !metadata.isFetched) return undefined
      const fees = metadata.data?.deliveryFees
      const { lines, delivery } = cartSums({ ...cart, discountAllocations: [] }, fees)
      const money = (cents: number) => formatCentsAmountWithCurrency(cents)
      return {
        // Without the storefront's word nothing is promised on delivery.
        delivery: !metadata.data
          ? undefined
          : delivery === 0
            ? t('kivoShop:cart.deliveryCostFree')
            : t('kivoShop:cart.deliveryCostWithFreeFrom', {
                fee: money(delivery),
                freeFrom: money(toCents(fees?.freeFrom ?? 0)),
              }),
        total: money(lines + delivery),
        products: cart.lines.nodes.flatMap(({ merchandise, quantity }) =>
          merchandise.image ? [{ imageUrl: merchandise.image.url, quantity }] : [],
        ),
      }
    },
  },
  useOrders({ enabled }) {
    const t = useT()
    const { isFetched, isError, data = [], refetch } = useShopifyOrders({ enabled })
    const rows = data.map(({ id, createdAt, cancelledAt }) => ({
      id,
      createdAt,
      title: t('shop:shopOrderScreen.title'),
      subtitle: formatDay(createdAt, 'shortDate'),
      tag: cancelledAt
        ? { label: t('kivoShop:order.status.canceled'), color: 'warning' as const }
        : undefined,
      target: { name: 'ShopOrderScreen' as const, params: { orderId: id } },
    }))
    return { isFetched, hasFailed: isError && !rows.length, refetch, rows }
  },
  help: {
    icon: 'Leaves',
    gradient: 'green-to-blue',
    title: 'kivoShop:help.wellbeingCTA',
    trackedAs: 'view_help_center_for_wellbeing',
    target: { name: 'WellbeingHelp' },
  },
}
