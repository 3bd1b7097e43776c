import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  KivoShopOrders: undefined
  /** A link brings a bare number, the list the storefront's whole id. */
  ShopOrderScreen: { orderId: string }
}

export const shopOrders: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    KivoShopOrders: { load: () => import('./KivoShopOrdersScreen'), in: 'KivoShopJourney' },
    ShopOrderScreen: {
      load: () => import('./ShopOrderScreen'),
      getId: ({ orderId }) => orderId,
      trackingId: ({ orderId }) => orderId,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
