import type { Feature } from '@/shared/common-mobile/app/feature'
import type { BookingRoutes } from '../routes'
import { STRIPE_3DS_CALLBACK_ROUTE } from './callbackRoute'

type Routes = Pick<
  BookingRoutes,
  'BookingSummary' | 'BookingConfirmationModal' | 'BookingCancelSessionModal' | 'BookingCancelInviteModal'
>

const sheet = {
  in: 'ClinicBooking',
  as: 'sheet',
  // What it tells about one session, such as the refund, is never true of another.
  getId: ({ sessionId }: { sessionId: string }) => sessionId,
} as const

export const bookingSummary: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    BookingSummary: { load: () => import('./SummaryRouteScreen'), in: 'ClinicBooking' },
    BookingConfirmationModal: { load: () => import('./BookingConfirmationModalScreen'), ...sheet },
    BookingCancelSessionModal: { load: () => import('./BookingCancelSessionModalScreen'), ...sheet },
    BookingCancelInviteModal: { load: () => import('./BookingCancelInviteModalScreen'), ...sheet },
  },
  links: [
    {
      name: 'stripeDeeplinkHandler',
      path: `/${STRIPE_3DS_CALLBACK_ROUTE}`,
      open: async (link) => (await import('./stripeDeeplinkHandler')).stripeDeeplinkHandler(link),
    },
  ],
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}
