import type { Feature } from '@/shared/common-mobile/app/feature'
import type { Id } from '@/api-sdk/core'

interface Routes {
  /** `forKid`: it was chosen for a child, who may also wear an adult's frame. */
  EyewearProductModal: { frameId: Id; forKid?: boolean }
}

/** All about one frame, down to the way to order it. */
export const glassesProduct: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EyewearProductModal: {
      load: () => import('./EyewearProductModalScreen'),
      as: 'modal',
      trackingId: ({ frameId }) => frameId,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
