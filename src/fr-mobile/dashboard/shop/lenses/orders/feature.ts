import type { Feature } from '@/shared/common-mobile/app/feature'

const getId = ({ orderId }: { orderId: number }) => String(orderId)

interface Routes {
  /** `paysNow` opens the payment of an order that was just made. */
  ContactLensOrder: { orderId: number; paysNow?: boolean }
  ContactLensOrderFeedback: { orderId: number; rating?: number }
}

/** An order of lenses: how it stands, its payment, the same again, and what the member thinks of it. */
export const lensOrders: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ContactLensOrder: {
      load: () => import('./ContactLensOrderScreen'),
      in: 'ContactLensJourney',
      getId,
    },
    ContactLensOrderFeedback: {
      load: () => import('./ContactLensOrderFeedbackScreen'),
      in: 'ContactLensJourney',
      getId,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
