import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../../links/memberLink'

const getId = ({ orderId }: { orderId: Id }) => String(orderId)

interface Routes {
  EyewearOrder: { orderId: Id }
  /** Opens the order that has arrived last. */
  EyewearOrderRouter: undefined
  EyewearOrderFeedback: { orderId: Id; rating?: number }
}

/** An order of glasses: how it stands, and what the member thinks of it. */
export const glassesOrders: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EyewearOrder: {
      load: () => import('./EyewearOrderScreen'),
      in: 'EyewearJourney',
      getId,
      trackingId: ({ orderId }) => orderId,
    },
    EyewearOrderRouter: () => import('./EyewearOrderRouterScreen'),
    EyewearOrderFeedback: {
      load: () => import('./EyewearOrderFeedbackScreen'),
      in: 'EyewearJourney',
      getId,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [memberLink('eyewearLatestOrderLink', '/eyewear/latest-order', { name: 'EyewearOrderRouter' })],
}
