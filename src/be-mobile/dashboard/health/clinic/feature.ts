import { clinicRoute } from '@/shared/clinic/clinicRoute'
import { conversationRoute } from '@/shared/clinic/conversationRoute'
import type { HostRoutes } from '@/shared/clinic/routes'
import type { Feature } from '@/shared/common-mobile/app/feature'

export const clinicStack: Feature<HostRoutes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    Clinic: clinicRoute(() => import('./ClinicNavigator')),
    ClinicBooking: () => import('./ClinicBookingNavigator'),
    MedicalConversation: conversationRoute(() => import('./MedicalConversationScreen')),
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
