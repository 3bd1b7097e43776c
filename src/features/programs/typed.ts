import { textHook } from '@/foundation/texts'
import type { BookingRoutes } from '@/shared/clinic/booking/routes'
import type { healthConsent } from '@/shared/clinic/consent/feature'
import type { HostRoutes } from '@/shared/clinic/routes'
import type { RoutesOf, ScreenProps, TextsOf } from '@/shared/common-mobile/app/feature'
import type { playerControls } from '@/shared/health-content/controls/feature'
import type { SpaceRoutes } from '../spaces/feature'
import type { programFeatures } from './features'

/** The pages of a programme, its consent, its health space, and talking and writing with its coach. */
export type ProgramRoutes = RoutesOf<typeof programFeatures> &
  Pick<SpaceRoutes, 'SpaceScreen'> &
  Pick<HostRoutes, 'MedicalConversation'> &
  Pick<RoutesOf<[typeof healthConsent]>, 'HealthServicesConsentModal'> &
  Pick<
    BookingRoutes,
    'AvailabilitiesSelection' | 'UpcomingSession' | 'BookingSummary' | 'ClinicMobileVideoSessionContainer'
  >
export type ProgramScreen<Name extends keyof ProgramRoutes & string> = ScreenProps<ProgramRoutes, Name>

export type ProgramTextKey = TextsOf<[...typeof programFeatures, typeof playerControls]>
export const useT = textHook<ProgramTextKey>()
