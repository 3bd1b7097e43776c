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

/**
 * Each offer has a page of its own, since what was said of one, such as a child's numbers, isn't true of the next. An
 * invitation keeps its page when it is moved.
 */
const offerOf = ({
  sessionId,
  medicalAdminId,
  sessionType,
  availability,
  bookedForUser,
}: BookingRoutes['BookingSummary']) =>
  sessionId ?? JSON.stringify([medicalAdminId, sessionType, availability, bookedForUser?.appUserId])

export const bookingSummary: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    BookingSummary: { load: () => import('./SummaryRouteScreen'), in: 'ClinicBooking', getId: offerOf },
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
