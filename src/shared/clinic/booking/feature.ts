import type { Feature } from '@/shared/common-mobile/app/feature'
import type { BookingRoutes } from './routes'

type Routes = Pick<BookingRoutes, 'EmergencyResources'>

export const clinicBooking: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { EmergencyResources: { load: () => import('./EmergencyResourcesScreen'), in: 'ClinicBooking' } },
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}
