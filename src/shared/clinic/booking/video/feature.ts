import type { Feature } from '@/shared/common-mobile/app/feature'
import type { BookingRoutes } from '../routes'

type Routes = Pick<BookingRoutes, 'ClinicMobileVideoSessionContainer'>

export const videoSession: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ClinicMobileVideoSessionContainer: {
      load: () => import('./VideoScreen'),
      in: 'ClinicBooking',
      getId: ({ sessionId }) => sessionId,
    },
  },
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}

export interface MedicalChatVideoRoutes {
  MedicalChatVideoScreen: { sessionId?: string } | undefined
}

/** The way to the same call from a notification, for a country that sends one. */
export const medicalChatVideo: Feature<MedicalChatVideoRoutes> = {
  routes: { MedicalChatVideoScreen: () => import('./MedicalChatVideoScreen') },
}
