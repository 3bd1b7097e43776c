import type { SessionConfiguration, TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import type { BookingStep, SlotSearch } from './routes'

export const slotSearchFor = (
  medicalAdminIds: string[],
  sessionType: TherapistBookingSessionType,
  { duration, forceSameLengthSlot }: Partial<SessionConfiguration> = {},
): SlotSearch => ({ medicalAdminIds, sessionType, sessionDuration: duration, forceSameLengthSlot })

interface ProfileOffer {
  medicalAdminId: string
  sessionType: TherapistBookingSessionType
  configurations: readonly SessionConfiguration[]
  /** The lengths for which the professional has a slot, where the profile knows them. */
  availableSessionDurations?: readonly number[]
}

export type StepAfterProfile = BookingStep<'SessionDurationChoice' | 'AvailabilitiesSelection'>

/** A profile's booking button asks for the length unless only one is possible. */
export function afterProfile({
  medicalAdminId,
  sessionType,
  configurations,
  availableSessionDurations,
}: ProfileOffer): StepAfterProfile {
  const possible =
    configurations.length > 1 && availableSessionDurations
      ? configurations.filter(({ duration }) => availableSessionDurations.includes(duration))
      : configurations
  const [only, other] = possible
  return configurations.length === 0 || (only && !other)
    ? ['AvailabilitiesSelection', slotSearchFor([medicalAdminId], sessionType, only)]
    : ['SessionDurationChoice', { medicalAdminId, sessionType }]
}
