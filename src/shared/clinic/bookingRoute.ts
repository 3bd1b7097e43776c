import type { LoadScreen, RouteDefinition } from '@/shared/common-mobile/app/feature'

/** A phone freezes a page that lies below two others, and a frozen call hangs up. So must no stack that holds one. */
export const awake = { freezeOnBlur: false }

/** A country's "ClinicBooking" route. */
export const bookingRoute = (load: LoadScreen): RouteDefinition => ({ load, options: awake })
