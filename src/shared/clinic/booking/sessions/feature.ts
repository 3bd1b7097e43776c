import type { Feature } from '@/shared/common-mobile/app/feature'
import type { BookingRoutes } from '../routes'

type Routes = Pick<BookingRoutes, 'UpcomingSession' | 'UpcomingSessionResolution'>

export const upcomingSessions: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    UpcomingSession: {
      load: () => import('./UpcomingSessionScreen'),
      in: 'ClinicBooking',
      getId: ({ sessionId }) => sessionId,
    },
    UpcomingSessionResolution: {
      load: () => import('./UpcomingSessionResolutionScreen'),
      in: 'ClinicBooking',
    },
  },
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}
