import type { ComponentType } from 'react'
import type { BookedForUser, TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import type { QueryResult } from '@/api-sdk/core'
import { neededContext } from '@/foundation/neededContext'
import type { ClinicScreen } from '../typed'

export interface EmergencyNumber {
  /** As it is dialled. */
  number: string
  /** Who answers, and when to call them, in the member's language. */
  name: string
  description: string
}

/** What a country's "ClinicBooking" screen provides around its `<Stack />`. */
export interface BookingConfiguration {
  /** The country's own. They stand below Europe's 112. */
  emergencyNumbers: EmergencyNumber[]
  /** The country's route on which the member lands when a booking ends. */
  exitScreenName: string
  /** Whom the member may book for beside themself. No slot is offered before they have been asked. */
  usersToBookFor?: Partial<Record<TherapistBookingSessionType, QueryResult<BookedForUser[]>>>
  /** How many hours the member's home is ahead of UTC, where its clock isn't the country's. */
  homeOffset?: number
  /** Shown as "BookingSummary", for a country that asks for more before it books. */
  CustomBookingSummaryScreen?: ComponentType<ClinicScreen<'BookingSummary'>>
  navigateToMedicalAdminProfile?: (medicalAdminId: string) => void
  /** The first day of a cover that is still to come, with which the included sessions begin. */
  coverStart?: string | null
  /** Above a price: why no session is included, such as a cover that has yet to begin. */
  CoverBanner?: ComponentType
  /** Opens what the plan covers. Without it, the coverage sheet doesn't offer to learn more. */
  navigateToCoverageFlow?: () => void
}

export const [BookingConfigurationContext, useBookingConfiguration] = neededContext<BookingConfiguration>(
  'Mobile clinic booking feature is missing configuration context',
)
