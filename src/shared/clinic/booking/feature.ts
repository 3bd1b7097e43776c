import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  EmergencyResources: undefined
}

export const clinicBooking: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { EmergencyResources: { load: () => import('./EmergencyResourcesScreen'), in: 'ClinicBooking' } },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
