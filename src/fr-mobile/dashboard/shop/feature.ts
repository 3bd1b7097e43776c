import type { Feature } from '@/shared/common-mobile/app/feature'
import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'
import { memberLink } from '../../links/memberLink'
import type { StoreType } from '../../shopping/stores'

/** Links and editors may name a store that isn't there: the tab then shows its first one. */
interface Place {
  storeType?: StoreType | (string & {})
  storeFeature?: string
}

interface Routes {
  ShopTab: Place | undefined
  ShopRouter: Place | undefined
  KivoShopJourney: undefined
  KivoShopCart: undefined
}

type Link = Parameters<DeeplinkHandlerEntry['open']>[0]

const toStore =
  (storeTypeOf: (asked: string | undefined) => string | undefined) =>
  ({ query }: Link) => ({
    name: 'ShopRouter' as const,
    params: {
      storeType: storeTypeOf(query.get('tab') || undefined),
      storeFeature: query.get('feature') || undefined,
    },
  })

/** The shop's tab, and what its stores share. The stores themselves are listed in `fr-mobile/shopping/stores.ts`. */
export const shop: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ShopTab: {
      load: () => import('./tab/ShopTabScreen'),
      in: 'Dashboard',
      trackingId: (params) => params?.storeType,
    },
    ShopRouter: () => import('./tab/KivoShopRouterScreen'),
    KivoShopJourney: { load: () => import('./KivoShopJourneyNavigator'), options: { gestureEnabled: false } },
    KivoShopCart: { load: () => import('./cart/KivoShopCartScreen'), in: 'KivoShopJourney' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink(
      'kivoShopLink',
      '/shop',
      toStore((asked) => asked),
    ),
    memberLink(
      'eyewearJourneyLink',
      '/eyewear',
      toStore((asked) => asked ?? 'glasses'),
    ),
    memberLink(
      'contactLensesLink',
      '/contact-lenses',
      toStore(() => 'contactLenses'),
    ),
    memberLink('posterEyewearLink', '/poster/eyewear', {
      name: 'ShopRouter',
      params: { storeType: 'glasses' },
    }),
    memberLink('kivoShopOrderLink', '/shop/order', ({ query }) => {
      const orderId = query.get('orderId')
      return orderId ? { name: 'ShopOrderScreen', params: { orderId } } : { name: 'KivoShopOrders' }
    }),
  ],
}
