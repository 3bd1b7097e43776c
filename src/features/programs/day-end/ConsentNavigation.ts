import type { healthConsent } from '@/shared/clinic/consent/feature'
import type { Navigation, RoutesOf } from '@/shared/common-mobile/app/feature'

/** Reaches the sheet that asks for the clinic's consent. */
export type ConsentNavigation = Navigation<
  Pick<RoutesOf<[typeof healthConsent]>, 'HealthServicesConsentModal'>
>
