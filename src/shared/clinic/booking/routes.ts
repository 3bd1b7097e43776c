import type {
  BookedForUser,
  TherapistBookingAvailability,
  TherapistBookingSessionType,
} from '@/api-sdk/clinic/bookingRecords'
import type { MedicalAdminLanguage } from '@/api-sdk/clinic/enums'
import type { CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'

export interface BookingCallbacks {
  /** Takes the place of the confirmation: whoever opened the booking closes it, and leads on. */
  onBooked(slot: Pick<ChosenSlot, 'medicalAdminId' | 'availability'>): void
}

interface Opened {
  /** Lost when the app restarts at the bank. The booking then ends as any other. */
  callbacks?: CallbacksKey<BookingCallbacks>
}

export interface SlotSearch extends Opened {
  medicalAdminIds: string[]
  sessionType: TherapistBookingSessionType
  /** In minutes. The server chooses it for a kind of session that names no lengths. */
  sessionDuration?: number
  forceSameLengthSlot?: boolean
  /** Null once the member has chosen themself. Without it, they haven't been asked. */
  bookedForUser?: BookedForUser | null
}

export interface ChosenSlot extends Opened {
  medicalAdminId: string
  sessionType: TherapistBookingSessionType
  availability: TherapistBookingAvailability
  bookedForUser?: BookedForUser
}

interface OneSession {
  sessionId: string
}

/** The screens of "ClinicBooking". Their parameters are JSON, since the return from the bank restores them. */
export interface BookingRoutes {
  BookingEntrypoint: { sessionType: TherapistBookingSessionType }
  TherapistList: undefined
  /** Despite its name, this is the professional's `id`. */
  TherapistProfile: { therapistId: string }
  ConsultationLanguagePicker: undefined
  OrientationDescription: { languages?: MedicalAdminLanguage[]; hideTherapistsListLink?: boolean } | undefined
  SessionDurationChoice: { medicalAdminId: string; sessionType: TherapistBookingSessionType }
  BookForUserPicker: SlotSearch
  AvailabilitiesSelection: SlotSearch
  PhoneNumberForm: ChosenSlot
  /** With `sessionId`, it accepts that invitation. */
  BookingSummary: ChosenSlot & { sessionId?: string; stripeIntentId?: string }
  BookingConfirmationModal: ChosenSlot & OneSession
  UpcomingSession: OneSession
  UpcomingSessionResolution: OneSession
  BookingCancelSessionModal: OneSession
  BookingCancelInviteModal: OneSession
  ClinicMobileVideoSessionContainer: OneSession
  EmergencyResources: undefined
}

/** What a screen hands to `navigation.navigate(...step)`. */
export type BookingStep<Name extends keyof BookingRoutes = keyof BookingRoutes> = {
  [One in Name]: [name: One, params: BookingRoutes[One]]
}[Name]
