import type { SessionConfiguration, TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import type { BookingStep, People, SlotSearch } from './routes'

/** The professionals and the length are known: ask whom it is for where there is a choice, then show the slots. */
export const continueToDependentPickOrAvailabilities = (
  search: SlotSearch,
  { availableUsersToBookFor }: People = {},
): BookingStep<'BookForUserPicker' | 'AvailabilitiesSelection'> =>
  availableUsersToBookFor
    ? ['BookForUserPicker', { ...search, availableUsersToBookFor }]
    : ['AvailabilitiesSelection', search]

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

export type StepAfterProfile = BookingStep<
  'SessionDurationChoice' | 'BookForUserPicker' | 'AvailabilitiesSelection'
>

/** A profile's booking button asks for the length unless only one is possible. */
export function afterProfile(
  { medicalAdminId, sessionType, configurations, availableSessionDurations }: ProfileOffer,
  { availableUsersToBookFor }: People = {},
): StepAfterProfile {
  const possible =
    configurations.length > 1 && availableSessionDurations
      ? configurations.filter(({ duration }) => availableSessionDurations.includes(duration))
      : configurations
  const [only, other] = possible
  return configurations.length === 0 || (only && !other)
    ? continueToDependentPickOrAvailabilities(slotSearchFor([medicalAdminId], sessionType, only), {
        availableUsersToBookFor,
      })
    : ['SessionDurationChoice', { medicalAdminId, sessionType, availableUsersToBookFor }]
}
