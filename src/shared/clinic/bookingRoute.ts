import type { LoadScreen, RouteDefinition } from '@/shared/common-mobile/app/feature'

/** A phone freezes a page that lies below two others. Frozen, a call hangs up, and so does one in a frozen stack. */
export const awake = { freezeOnBlur: false }

/** A country's "ClinicBooking" route. */
export const bookingRoute = (load: LoadScreen): RouteDefinition => ({ load, options: awake })
