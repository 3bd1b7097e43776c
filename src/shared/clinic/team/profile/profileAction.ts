import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { MedicalAdminAccessType, MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { sessionTypeOf } from '../../booking/sessionTypes'
import type { ClinicHost } from '../../ClinicContext'
import type { ClinicRoutes } from '../../typed'
import { chatOffer, type ChatOffer } from './chatOffer'

export type ProfileAction =
  | { kind: 'book'; sessionType: TherapistBookingSessionType }
  | { kind: 'seeTherapists' }
  | { kind: 'awaitPlan'; plan: NonNullable<ClinicHost['plan']> }
  | { kind: 'chat'; chat: ChatOffer }

export type ProfileWishes = Omit<ClinicRoutes['MedicalAdminProfile'], 'medicalAdminId'>

/** A profile has one action at most. */
export function profileAction(
  medicalAdmin: MedicalAdmin,
  { hideBookSessionButton, hideConversationButton, fallbackToTherapistListIfNotAvailable }: ProfileWishes,
  host: ClinicHost,
): ProfileAction | undefined {
  const { accessTypes, medicalSpecialty, booking } = medicalAdmin
  const sessionType = sessionTypeOf(medicalSpecialty)
  const givesSessions = !hideBookSessionButton && accessTypes?.includes(MedicalAdminAccessType.Video)
  if (sessionType && givesSessions && host.plan && !host.plan.data)
    return { kind: 'awaitPlan', plan: host.plan }
  if (sessionType && givesSessions && (host.mayBook?.(sessionType) ?? true)) {
    if (booking?.cachedNextAvailability) return { kind: 'book', sessionType }
    if (medicalSpecialty === MedicalAdminSpecialty.Psychologist && fallbackToTherapistListIfNotAvailable)
      return { kind: 'seeTherapists' }
  }
  const chat = hideConversationButton ? undefined : chatOffer(medicalAdmin, host)
  return chat && { kind: 'chat', chat }
}
