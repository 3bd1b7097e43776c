import { useClinicUserQuery } from '@/api-sdk/clinic/clinicUser'
import { useMedicalAdminWithBookingQuery } from '@/api-sdk/clinic/professionals'
import { useLanguage } from '@/foundation/texts'
import type { BookingStep, SlotSearch } from '../routes'
import { serializeAvailability, type AvailabilitySlot } from './slots'
import { useGetTherapistsAvailabilitiesByDayWithIds } from './useGetTherapistsAvailabilitiesByDayWithIds'

/** The slots of a search, and where each leads. They wait for the clinic profile, which decides that. */
export function useSlotOffer(search: SlotSearch) {
  const { medicalAdminIds, sessionType, sessionDuration, forceSameLengthSlot, bookedForUser, callbacks } =
    search
  const locale = useLanguage()
  const clinicUser = useClinicUserQuery()
  const records = useMedicalAdminWithBookingQuery.many(
    medicalAdminIds.map((medicalAdminId) => ({ medicalAdminId, locale })),
  )
  const medicalAdmins = records.flatMap(({ data }) => (data ? [data] : []))
  const calendar = useGetTherapistsAvailabilitiesByDayWithIds(
    medicalAdmins,
    sessionType,
    sessionDuration,
    forceSameLengthSlot,
  )

  const missing = [clinicUser, ...records].filter(({ data }) => !data)

  function stepAfter(slot: AvailabilitySlot): BookingStep<'BookingSummary' | 'PhoneNumberForm'> | undefined {
    const medicalAdmin = medicalAdmins.find((admin) => admin.therapistBookingTherapistId === slot.therapistId)
    if (!medicalAdmin) return undefined
    const availability = serializeAvailability(slot)
    const chosen = {
      medicalAdminId: medicalAdmin.id,
      sessionType,
      availability,
      bookedForUser: bookedForUser ?? undefined,
      callbacks,
    }
    return clinicUser.data?.phone ? ['BookingSummary', chosen] : ['PhoneNumberForm', chosen]
  }

  return {
    medicalAdmins,
    slots: clinicUser.data ? Object.values(calendar.data).flat() : [],
    isLoading: calendar.isLoading || calendar.isStale || !missing.every(({ isError }) => isError),
    isIncomplete: calendar.isIncomplete || missing.length > 0,
    stepAfter,
    refetch: () => Promise.all([calendar.refetch(), ...missing.map((query) => query.refetch())]),
  }
}
