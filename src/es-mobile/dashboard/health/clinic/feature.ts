import { clinicRoute } from '@/shared/clinic/clinicRoute'
import type { HostRoutes } from '@/shared/clinic/routes'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

interface Routes extends Pick<HostRoutes, 'Clinic' | 'ClinicBooking'> {
  UserVirtualBooking: { id: string | null }
}

export const clinicStack: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    Clinic: clinicRoute(() => import('./ClinicNavigator')),
    ClinicBooking: () => import('./ClinicBookingNavigator'),
    UserVirtualBooking: () => import('./UserVirtualBookingScreen'),
  },
  links: [
    memberLink(
      'deepLinkToVirtualSessionSession',
      (path) => path.startsWith('/virtual_session'),
      ({ query }) => ({
        name: 'UserVirtualBooking',
        params: { id: query.get('id') },
      }),
    ),
  ],
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
