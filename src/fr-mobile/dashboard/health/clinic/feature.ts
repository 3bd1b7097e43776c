import { clinicRoute } from '@/shared/clinic/clinicRoute'
import type { HostRoutes } from '@/shared/clinic/routes'
import type { Feature } from '@/shared/common-mobile/app/feature'

export const clinicStack: Feature<Pick<HostRoutes, 'Clinic'>> = {
  routes: { Clinic: clinicRoute(() => import('./ClinicNavigator')) },
}
