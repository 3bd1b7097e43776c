import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  ShopProductScreen: { productId: string }
}

export const shopProductPage: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ShopProductScreen: {
      load: () => import('./ShopProductScreen'),
      getId: ({ productId }) => productId,
      trackingId: ({ productId }) => productId,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
