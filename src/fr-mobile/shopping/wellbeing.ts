import { listedSoFar } from '@/api-sdk/core'
import { isSameOrder, useShopEligibility, useShopifyOrders } from '@/api-sdk/fr/shop'
import { formatDay } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useStoredBoolean } from '@/foundation/stored'
import { useT } from '../typed'
import { countProducts, useCart } from './cart'
import { cartSums } from './cartSums'
import { useShopCollections, useShopMetadata } from './catalogue'
import { orderAnswer } from './orderAnswer'
import { isLately } from './optics/statusInfo'
import { useUnrecordedOrders } from './paidOrders'
import { toCents } from './price'
import { cardOf } from './productCard'
import type { OrderRow, Store } from './stores'

/** Set once the store has been opened on this phone. */
export const VISITED_KEY = 'USER_HAS_VISITED_WELLBEING_STORE'

/** What the storefront sells for a member's health. */
export const wellbeing: Store = {
  type: 'wellbeing',
  title: 'kivoShop:tabs.wellbeing',
  trackedAs: 'ShopWellbeing',
  useAccess({ enabled }) {
    const { data, isFetched, refetch } = useShopEligibility({ enabled })
    return { isFetched, isAllowed: data?.canAccessJourney === true, hasFailed: isFetched && !data, refetch }
  },
  useCatalogue({ enabled }) {
    const { data, isFetched, refetch } = useShopCollections({ enabled })
    return { isFetched, isEmpty: !data?.length, hasFailed: isFetched && !data, refetch }
  },
  useIsNew: () => !useStoredBoolean(VISITED_KEY)[0],
  cart: {
    finish: {
      emoji: '🍎',
      title: 'kivoShop:cart.finish.wellbeing.title',
      subtitle: 'kivoShop:cart.finish.wellbeing.subtitle',
    },
    section: 'kivoShop:cart.sections.wellbeing',
    target: { name: 'ShopCartScreen' },
    useCount({ enabled }) {
      const { data, isFetched, refetch } = useCart({ enabled })
      return { isFetched, count: countProducts(data), hasFailed: isFetched && data === undefined, refetch }
    },
    useSummary() {
      const t = useT()
      const cart = useCart().data
      const metadata = useShopMetadata()
      if (!cart || !metadata.isFetched) return undefined
      const fees = metadata.data?.deliveryFees
      const { lines, discount, delivery } = cartSums(cart, fees)
      const money = (cents: number) => formatCentsAmountWithCurrency(cents)
      return {
        // Without the storefront's word nothing is promised on delivery.
        delivery: !fees
          ? undefined
          : delivery === 0
            ? t('kivoShop:cart.deliveryCostFree')
            : t('kivoShop:cart.deliveryCostWithFreeFrom', {
                fee: money(delivery),
                freeFrom: money(toCents(fees.freeFrom ?? 0)),
              }),
        total: money(lines - discount + delivery),
        products: cart.lines.nodes.flatMap(({ merchandise, quantity }) =>
          merchandise.image ? [{ imageUrl: merchandise.image.url, quantity }] : [],
        ),
      }
    },
  },
  useOffers({ enabled }) {
    const collections = useShopCollections({ enabled }).data
    return collections?.map(({ id, title, tags, products }) => ({
      id,
      title,
      tags,
      products: products.map((product) => ({
        id: product.id,
        card: cardOf(product),
        target: { name: 'ShopProductScreen', params: { productId: product.id } },
      })),
    }))
  },
  useOrders({ enabled }) {
    const t = useT()
    const orders = useShopifyOrders({ enabled })
    const data = listedSoFar(orders.data)
    const rowOf = (id: string, createdAt: string, tag?: OrderRow['tag']): OrderRow => ({
      id,
      createdAt,
      title: t('shop:shopOrderScreen.title'),
      subtitle: formatDay(createdAt, 'shortDate'),
      tag,
      target: { name: 'ShopOrderScreen', params: { orderId: id } },
    })
    const canceled = { label: t('kivoShop:order.status.canceled'), color: 'warning' } as const
    const underWay = { label: t('kivoShop:order.status.underWay'), color: 'blue' } as const
    const unrecorded = useUnrecordedOrders().filter(
      ({ id }) => !data.some((order) => isSameOrder(order.id, id)),
    )
    return {
      ...orderAnswer(orders),
      rows: [
        ...unrecorded.map(({ id, paidAt }) => rowOf(id, new Date(paidAt).toISOString(), underWay)),
        ...data.map(({ id, createdAt, cancelledAt }) => ({
          ...rowOf(id, createdAt, cancelledAt ? canceled : undefined),
          needsLook: Boolean(cancelledAt && isLately(cancelledAt)),
        })),
      ],
    }
  },
  help: {
    icon: 'Leaves',
    gradient: 'green-to-blue',
    title: 'kivoShop:help.wellbeingCTA',
    trackedAs: 'view_help_center_for_wellbeing',
    target: { name: 'WellbeingHelp' },
  },
}
