import { clinicBooking } from '@/shared/clinic/booking/feature'
import { upcomingSessions } from '@/shared/clinic/booking/sessions/feature'
import { bookingSlots } from '@/shared/clinic/booking/slots/feature'
import { medicalTeam } from '@/shared/clinic/team/feature'
import type { MemberStart } from '@/shared/common-mobile/app/CountryApp'
import { documentPicker } from '@/shared/common-mobile/papers/choosing/feature'
import { healthTab } from './dashboard/health/feature'
import { payments } from './dashboard/payments/feature'
import { requests } from './dashboard/payments/requests/feature'
import { gate } from './gate/feature'
import { member } from './member/feature'

/** The texts check and the web build read this file too: write the two lists out plainly. */
export const memberStart: MemberStart = {
  // The enrolments decide which of the two tabs comes first.
  routes: ['Dashboard', 'Health', 'Payments'],
  textsOf: [
    gate,
    documentPicker,
    member,
    healthTab,
    payments,
    requests,
    clinicBooking,
    upcomingSessions,
    bookingSlots,
    medicalTeam,
  ],
}
