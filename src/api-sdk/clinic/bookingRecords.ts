export const TherapistBookingSessionType = {
  Therapy: 'therapy',
  Orientation: 'orientation',
  Consultation: 'consultation',
  Physiotherapy: 'physiotherapy',
} as const
export type TherapistBookingSessionType =
  (typeof TherapistBookingSessionType)[keyof typeof TherapistBookingSessionType]

export const Currency = {
  Eur: 'eur',
} as const
export type Currency = (typeof Currency)[keyof typeof Currency]

/** Somebody else whom the member may book for. */
export interface BookedForUser {
  appUserId: string
  firstName: string
  lastName: string
  birthDate?: string
  /** The identity numbers that some countries ask for a child. */
  ssn?: string
}

/** The professional who holds a session. Its `id` is that of the `MedicalAdmin`. */
export interface SessionExpert {
  id: string
  firstName?: string | null
  lastName?: string | null
  fullName?: string | null
  /** `fullName` has no title. */
  isDoctor?: boolean | null
  avatarUri?: string | null
  datoAvatar?: {
    url?: string | null
    blurhash?: string | null
    focalPoint?: { x: number; y: number } | null
    width?: number
    height?: number
  } | null
  /** The first of them is shown as the title. */
  professions?: string[] | null
  therapistBookingTherapistId?: string | null
}

export interface TherapistBookingSession {
  id: string
  sessionType: TherapistBookingSessionType
  startsAt: string
  endsAt: string
  /** Null while it is an invitation that the member hasn't accepted. */
  confirmedAt: string | null
  /** Until when an invitation can be accepted. */
  validationLimitAt?: string | null
  expert: SessionExpert | null
  /** Null when it is for the member. */
  bookedForUser: BookedForUser | null
  opentokSessionId?: string | null
  /** Set when it was paid by card. */
  stripeIntentId: string | null
  nPastNormalSessionsWithExpert: number
}

/** A free slot. */
export interface TherapistBookingAvailability {
  startDate: string
  endDate: string
}

export interface TherapistBookingRequest {
  userLang: string
  sessionTime: Date
  sessionType: TherapistBookingSessionType
  /** In minutes. */
  sessionDuration: number
  stripeIntentId?: string
  bookedForUser?: BookedForUser
}

/** The sessions that the plan includes. */
export interface TherapyCredits {
  remaining: number
  used: number
}

export interface TherapyCreditStatus {
  status: string
}

export interface SessionPricing {
  /** Of one session of the base length, in euros and not in cents. Zero or none is free. */
  amount?: number | null
  currency?: string | null
}

/** One length in which a kind of session is offered. A multiplier that is zero or missing counts as one. */
export interface SessionConfiguration {
  /** In minutes. */
  duration: number
  priceMultiplier?: number | null
  creditMultiplier?: number | null
  forceSameLengthSlot?: boolean
}

export interface CancellationPolicy {
  /** A session that is cancelled later than this before its start isn't refunded. */
  limitInHours: number
}

/** The two secrets go to the payment kit, and are never logged or stored. */
export interface BookingPaymentIntent {
  id: string
  customerId: string
  customerEphemeralKeySecret: string
  paymentIntentClientSecret: string
}
