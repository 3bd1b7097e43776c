import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'

const { Therapy, Orientation, Consultation, Physiotherapy } = TherapistBookingSessionType
const { Psychologist, GeneralPractitioner, KivoAdmin, Physiotherapist } = MedicalAdminSpecialty

/** Who holds each kind of session. */
export const SPECIALTIES_OF: Record<TherapistBookingSessionType, readonly MedicalAdminSpecialty[]> = {
  [Therapy]: [Psychologist],
  [Orientation]: [Psychologist],
  [Consultation]: [GeneralPractitioner, KivoAdmin],
  [Physiotherapy]: [Physiotherapist],
}

/** What a professional's own profile books. An orientation is never booked with a chosen psychologist. */
export const sessionTypeOf = (specialty: MedicalAdminSpecialty) =>
  [Therapy, Consultation, Physiotherapy].find((type) => SPECIALTIES_OF[type].includes(specialty))
