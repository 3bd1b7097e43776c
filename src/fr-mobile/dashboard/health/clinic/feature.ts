import { clinicRoute } from '@/shared/clinic/clinicRoute'
import type { HostRoutes } from '@/shared/clinic/routes'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { therapyLinks } from './therapyLinks'

type Routes = Pick<HostRoutes, 'Clinic' | 'ClinicBooking'>

export const clinicStack: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    Clinic: clinicRoute(() => import('./ClinicNavigator')),
    ClinicBooking: () => import('./ClinicBookingNavigator'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: therapyLinks,
}
