/*
 * Describes two stores, one with frames for adults and one with those for children. Both take
 * their catalogue state from `useFrames`, which divides one answer between them, so loading and
 * failure are common to the two while emptiness is judged for each. The adult store also builds
 * offers, which wait for the frames and for the family's price, and it lists the orders of both.
 * The children's store adds a feature flag to the opticians' access rule.
 */
import { listedSoFar } from '@/api-sdk/core'
import { useEyewearOrdersQuery } from '@/api-sdk/fr/glassesOrders'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useT } from '../typed'
import { offerImageOf } from './glasses/frameImages'
import { frameOrderTitle } from './glasses/frameOrderTitle'
import { useFrames } from './glasses/useFrames'
import { costLabel, useGlassesPrice } from './glasses/useGlassesPrice'
import { orderAnswer } from './orderAnswer'
import { orderSubtitle } from './optics/orderSubtitle'
import { needsLook, standingOf, statusInfo } from './optics/statusInfo'
import { useOpticiansAccess } from './optics/useOpticiansAccess'
import type { Store } from './stores'

/** Frames for adults, from the insurer's opticians, with the lenses of a prescription. */
export const glasses: Store = {
  type: 'glasses',
  title: 'kivoShop:tabs.glasses',
  trackedAs: 'EyewearStore',
  useAccess: useOpticiansAccess,
  useCatalogue: (wanted) => useFramesFor('adultFrames', wanted),
  useOffers({ enabled }) {
    const t = useT()
    const { adultFrames, query } = useFrames({ enabled })
    // Asked without `forKid`, so this is the price of adult frames. It stays undefined only until
    // it is known; a member without a right gets `isFree: false`, and the offers still appear.
    const price = useGlassesPrice({ enabled })
    // A price would else come up before the member's eyes.
    if (!query.data || !price) return undefined
    // Undefined when the glasses are neither free nor free again from a known day; the tag is then
    // left out. With `from` set, the tag names that day instead.
    const cost = costLabel(price, t)
    return [
      {
        id: 'glasses',
        title: t('kivoShop:tabs.glasses'),
        tags: [
          ...(cost ? [{ text: cost, icon: 'HeartCheck' }] : []),
          { text: t('eyewear:values.deliveryAndReturnCost'), icon: 'TransportationBus' },
          { text: t('eyewear:values.returnPolicy'), icon: 'Journal' },
        ],
        products: adultFrames.map((frame) => {
          // A frame without pictures gives undefined here, and its card then has no `imageUrl` and
          // falls back to 'contain'.
          const image = offerImageOf(frame)
          return {
            id: String(frame.id),
            card: {
              title: frame.name,
              imageUrl: image?.smallUri,
              imageFit: image?.isPhotoshoot ? 'cover' : 'contain',
              imageGround: image?.backgroundColor ?? undefined,
              // For whom alone they are free, or from when, stands above them once.
              price: price.isFree && !price.names ? 0 : undefined,
              compareAtPrice: frame.price ?? undefined,
              notice: [
                frame.colorName,
                frame.status === 'out_of_stock' && t('eyewear:catalogFrame.outOfStock'),
              ]
                .filter(Boolean)
                .join(' • '),
            },
            target: { name: 'EyewearProductModal', params: { frameId: frame.id } },
          }
        }),
      },
    ]
  },
  // An unpaid order is kept from asking for a look, whatever `needsLook` would say of it.
  useOrders({ enabled }) {
    const t = useT()
    const orders = useEyewearOrdersQuery({ withKids: true, enabled })
    return {
      ...orderAnswer(orders),
      rows: listedSoFar(orders.data).map((order) => ({
        id: String(order.id),
        createdAt: order.createdAt,
        title: frameOrderTitle(order),
        subtitle: orderSubtitle(order),
        tag: statusInfo(standingOf(order.status), t),
        needsLook: order.status !== 'unpaid' && needsLook(order),
        target: { name: 'EyewearOrder', params: { orderId: order.id } },
      })),
    }
  },
  help: {
    icon: 'Glasses',
    gradient: 'orange-to-purple',
    title: 'kivoShop:help.glassesCTA',
    trackedAs: 'view_help_center_for_glasses',
    target: { name: 'EyewearHelp' },
  },
  chat: 'eyewear',
}

/** Frames for children. Their orders and their help are those of all glasses. */
export const kidsGlasses: Store = {
  type: 'kids',
  title: 'kivoShop:tabs.kids',
  trackedAs: 'EyewearKids',
  // Both hooks run at each render, whether the flag is on or not; `&&` only joins their results.
  // Moving the access hook behind the flag would change the order of hooks when the flag flips.
  useAccess(wanted) {
    const { isAllowed, ...access } = useOpticiansAccess(wanted)
    return { ...access, isAllowed: useFeatureFlags().isEnabled('eyewear_for_kids') && isAllowed }
  },
  useCatalogue: (wanted) => useFramesFor('kidFrames', wanted),
  // An empty list means nothing to offer, whereas undefined in the store above means not known
  // yet.
  useOffers: () => [],
  chat: 'eyewear',
}

/**
 * Judges emptiness by one half of the answer: a catalogue with adult frames alone is empty for
 * 'kidFrames', yet hasn't failed.
 */
function useFramesFor(whom: 'adultFrames' | 'kidFrames', wanted: { enabled: boolean }) {
  const { query, ...frames } = useFrames(wanted)
  const { data, isFetched, refetch } = query
  return { isFetched, isEmpty: !frames[whom].length, hasFailed: isFetched && !data, refetch }
}
