import { useSessionConfigurationsQuery, useTherapistNextAvailabilityQueries } from '@/api-sdk/clinic/booking'
import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { listedSoFar } from '@/api-sdk/core'
import { keptFresh } from './freshness'

/** The lengths for which a professional has a free slot, shortest first. */
export function useGetTherapistAvailableSessionDurations(
  professional: MedicalAdmin | undefined,
  sessionType: TherapistBookingSessionType,
) {
  const configurations = useSessionConfigurationsQuery(sessionType)
  const lengths = [...listedSoFar(configurations.data)].sort((a, b) => a.duration - b.duration)
  const nextSlots = useTherapistNextAvailabilityQueries(
    professional?.therapistBookingTherapistId,
    lengths.map(({ duration, forceSameLengthSlot }) => ({
      sessionType,
      sessionDuration: duration,
      forceSameLengthSlot,
    })),
    keptFresh,
  )

  const queries = [configurations, ...nextSlots]
  const failed = queries.filter((query) => query.data === undefined && query.isError)
  const availableConfigurations = lengths.filter((_, index) => nextSlots[index]?.data)
  return {
    availableConfigurations,
    availableDurations: availableConfigurations.map(({ duration }) => duration),
    isFetchingTherapistAvailability: queries.some((query) => query.isLoading),
    /** Of one length at least, it isn't known whether it is free. */
    isIncomplete: failed.length > 0,
    refetch: () => Promise.all(failed.map((query) => query.refetch())),
  }
}
