import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  ShopCollectionScreen: { collectionId: string }
}

export const shopProducts: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ShopCollectionScreen: {
      load: () => import('./ShopCollectionScreen'),
      getId: ({ collectionId }) => collectionId,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
