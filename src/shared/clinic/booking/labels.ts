import { TherapistBookingSessionType, type SessionExpert } from '@/api-sdk/clinic/bookingRecords'
import { formatStringList } from '@/foundation/strings'
import { getMedicalAdminName } from '../team/names'
import type { ClinicT } from '../typed'

/** These are shown under the professional's profession; the others are a psychologist's. */
export const isConsultationSession = (sessionType: TherapistBookingSessionType) =>
  sessionType === TherapistBookingSessionType.Consultation ||
  sessionType === TherapistBookingSessionType.Physiotherapy

/** With the `fullName` that a member reads: "Dr Agnès Fabre". */
export const withTitle = <Expert extends SessionExpert>(expert: Expert, t: ClinicT) => ({
  ...expert,
  fullName: expert.isDoctor || !expert.fullName ? getMedicalAdminName(expert, t) : expert.fullName,
})

/** "Séance avec un psychologue" */
export const getSessionTypeName = (sessionType: TherapistBookingSessionType, t: ClinicT) =>
  t.fromServer(`medicalChat:mobileClinicBooking.sessionType.${sessionType}`) ??
  t('medicalChat:mobileClinicBooking.sessionType.consultation')

/** Nothing for a language that this version has no name for. */
export const localizeTherapistLanguage = (code: string, t: ClinicT) =>
  t.fromServer(`medicalChat:mobileClinicBooking.therapist.lang.locale.${code}`)

/** "Parle français et anglais", or nothing without a language. */
export function spokenLanguages(codes: readonly string[] | null | undefined, t: ClinicT) {
  const names = (codes ?? []).flatMap((code) => localizeTherapistLanguage(code, t) ?? [])
  if (!names.length) return undefined
  return `${t('medicalChat:mobileClinicBooking.therapist.lang.speaks')} ${formatStringList(names)}`
}
