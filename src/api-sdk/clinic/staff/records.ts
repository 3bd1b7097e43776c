// What the clinic's staff, and no member, see of its bookings.
import type { TherapistBookingSession } from '../bookingRecords'

export const TherapistBookingSessionStatus = {
  Pending: 'pending',
  Declined: 'declined',
  Confirmed: 'confirmed',
  Cancelled: 'cancelled',
} as const
export type TherapistBookingSessionStatus =
  (typeof TherapistBookingSessionStatus)[keyof typeof TherapistBookingSessionStatus]

/** Who changed a session. */
export const TherapistBookingSessionActor = {
  Expert: 'expert',
  Member: 'member',
  Job: 'job',
} as const
export type TherapistBookingSessionActor =
  (typeof TherapistBookingSessionActor)[keyof typeof TherapistBookingSessionActor]

export const TherapistBookingSessionIncidentType = {
  NoShow: 'no_show',
  UsedOtherTool: 'used_other_tool',
  TherapistAbsent: 'therapist_absent',
  TechnicalProblem: 'technical_problem',
} as const
export type TherapistBookingSessionIncidentType =
  (typeof TherapistBookingSessionIncidentType)[keyof typeof TherapistBookingSessionIncidentType]

export const TherapistBookingSessionPaymentMethod = {
  ContractFreeSessions: 'contract_free_sessions',
  UserCredits: 'user_credits',
} as const
export type TherapistBookingSessionPaymentMethod =
  (typeof TherapistBookingSessionPaymentMethod)[keyof typeof TherapistBookingSessionPaymentMethod]

/** A session as the clinic's staff see it. */
export interface StaffSession extends TherapistBookingSession {
  status?: TherapistBookingSessionStatus
  cancelledBy?: TherapistBookingSessionActor | null
  incidentType?: TherapistBookingSessionIncidentType | null
  paymentMethod?: TherapistBookingSessionPaymentMethod | null
}

/** A professional's record at the booking service. */
export interface Expert {
  id: string
  isEnabled?: boolean
  email?: string
  fullName?: string
  googleCalendarName?: string
  acceptsNormalSessions?: boolean
  acceptsOrientationSessions?: boolean
  timezone?: string
}
