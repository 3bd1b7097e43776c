/*
 * Fits the contact lens shop to the `Store` shape: each hook here turns query results into plain
 * states, cards or rows. The products query feeds both the catalogue state and the offers, and the
 * lens cart feeds both the count and the summary. Offers also need the member's remaining
 * allowance, because a card's price depends on it. Until a query has been fetched, empty lists and
 * zero counts only mean that nothing is known yet, so `isFetched` has to be read along with them.
 */
import { listedSoFar } from '@/api-sdk/core'
import { useContactLensCartQuery } from '@/api-sdk/fr/contactLensCart'
import { useContactLensOrdersQuery } from '@/api-sdk/fr/contactLensOrders'
import { useContactLensProductsQuery } from '@/api-sdk/fr/contactLenses'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { countProducts } from './lenses/countProducts'
import { formatManufacturer } from './lenses/formatManufacturer'
import { memberPrices, useMemberCartAndRemainingForfait } from './lenses/prices'
import { useHasOngoingOrder } from './lenses/useHasOngoingOrder'
import { useStatusOf } from './lenses/useStatusOf'
import { orderAnswer } from './orderAnswer'
import { orderSubtitle } from './optics/orderSubtitle'
import { useOpticiansAccess } from './optics/useOpticiansAccess'
import { needsLook, standingOf, statusInfo } from './optics/statusInfo'
import { useT } from '../typed'
import type { Store } from './stores'

/** Contact lenses and their solutions, from the insurer's opticians. */
export const contactLenses: Store = {
  type: 'contactLenses',
  title: 'kivoShop:tabs.contactLenses',
  trackedAs: 'EyewearContactLenses',
  useAccess: useOpticiansAccess,
  // `isEmpty` is also true while loading and after a failure, since both leave `data` undefined.
  // `hasFailed` needs the data to be missing too, so products kept from an earlier answer still
  // count as a catalogue.
  useCatalogue({ enabled }) {
    const { data, isFetched, refetch } = useContactLensProductsQuery({ enabled })
    return { isFetched, isEmpty: !data?.length, hasFailed: isFetched && !data, refetch }
  },
  cart: {
    finish: {
      emoji: '👁️',
      title: 'kivoShop:cart.finish.contactLens.title',
      subtitle: 'kivoShop:cart.finish.contactLens.subtitle',
    },
    section: 'kivoShop:cart.sections.contactLens',
    target: { name: 'ContactLensCart' },
    // A count of 0 stands for an empty cart, a cart still loading and one that failed to load; the
    // other two fields tell these apart.
    useCount({ enabled }) {
      const { data, isFetched, refetch } = useContactLensCartQuery({ enabled })
      return { isFetched, count: data ? countProducts(data) : 0, hasFailed: isFetched && !data, refetch }
    },
    // Compared with `false` on purpose: while the answer is still undefined, the cart can't be
    // ordered.
    useCanBeOrdered: (wanted) => useHasOngoingOrder(wanted).hasOngoingOrder === false,
    useSummary() {
      const t = useT()
      const cart = useContactLensCartQuery().data
      return (
        cart && {
          delivery: t('kivoShop:cart.deliveryCostFree'),
          total: formatCentsAmountWithCurrency(cart.outOfPocket),
          products: cart.items.flatMap(({ product: { image }, quantity }) =>
            image?.smallUri ? [{ imageUrl: image.smallUri, quantity }] : [],
          ),
        }
      )
    },
  },
  // Waits for `isFetched`, not for data, because a failed query counts as fetched as well. One
  // broken request thus costs the prices, but doesn't hold the products back for good.
  useOffers({ enabled }) {
    const t = useT()
    const products = useContactLensProductsQuery({ enabled }).data
    const { queries, currentRemainingForfaitAmount: allowance } = useMemberCartAndRemainingForfait({
      enabled,
    })
    // A price would else come up before the member's eyes. After a failure there is none.
    if (!products || !queries.every(({ isFetched }) => isFetched)) return undefined
    return [
      {
        id: 'contactLenses',
        title: t('kivoShop:tabs.contactLenses'),
        tags: [
          // Once the cart and earlier orders have used it up, it pays no more lenses.
          ...(allowance ? [{ text: t('contactLens:values.cost'), icon: 'HeartCheck' }] : []),
          { text: t('contactLens:values.deliveryAndReturnCost'), icon: 'TransportationBus' },
        ],
        products: products.map((product) => {
          // An allowance of 0 and an undefined one differ: 0 drops the tag above but still gives
          // prices, undefined gives neither. `memberPrices` answers in cents and the card takes
          // whole units, so 1250 becomes 12.5.
          const prices = allowance === undefined ? undefined : memberPrices(product, allowance)
          return {
            id: String(product.id),
            card: {
              title: product.title,
              brand: formatManufacturer(product.manufacturer),
              imageUrl: product.image?.smallUri ?? undefined,
              price: prices && prices.memberPrice / 100,
              compareAtPrice: prices && prices.fullPrice / 100,
            },
            target: { name: 'ContactLensProduct', params: { productId: product.id } },
          }
        }),
      },
    ]
  },
  // The status comes from `statusOf`, not from the order as sent. `needsLook` gets a copy with
  // that same status, so the tag and the call for attention can't contradict each other.
  useOrders({ enabled }) {
    const t = useT()
    const orders = useContactLensOrdersQuery({ enabled })
    const statusOf = useStatusOf()
    return {
      ...orderAnswer(orders),
      rows: listedSoFar(orders.data).map((order) => ({
        id: String(order.id),
        createdAt: order.createdAt,
        title: t('contactLens:order.title'),
        subtitle: orderSubtitle(order),
        tag: statusInfo(standingOf(statusOf(order)), t),
        needsLook: needsLook({ ...order, status: statusOf(order) }),
        target: { name: 'ContactLensOrder', params: { orderId: order.id } },
      })),
    }
  },
  help: {
    icon: 'Microscope',
    gradient: 'purple-to-pink',
    title: 'kivoShop:help.contactLensesCTA',
    trackedAs: 'view_help_center_for_contact_lenses',
    target: { name: 'ContactLensHelp' },
  },
  chat: 'contactLenses',
}
