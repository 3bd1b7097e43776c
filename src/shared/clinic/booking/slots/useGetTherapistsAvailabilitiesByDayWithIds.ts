import { useState } from 'react'
import { useTherapistAvailabilitiesQueries } from '@/api-sdk/clinic/booking'
import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { deviceTimeZone } from '../timeZone'
import { FRESH_FOR, keptFresh } from './freshness'
import { groupByDay, mergeSlots } from './slots'

/** The free slots of several professionals as one calendar. While one list is stale, no slot is offered. */
export function useGetTherapistsAvailabilitiesByDayWithIds(
  medicalAdmins: readonly MedicalAdmin[],
  sessionType: TherapistBookingSessionType,
  sessionDuration?: number,
  forceSameLengthSlot?: boolean,
) {
  // Drawn once, so that an hour doesn't change its professional under the finger.
  const [draw] = useState(Math.random)
  const therapistIds = medicalAdmins.flatMap(({ therapistBookingTherapistId: id }) => id ?? [])
  const queries = useTherapistAvailabilitiesQueries(
    therapistIds,
    { sessionType, sessionDuration, forceSameLengthSlot, userTimeZone: deviceTimeZone() },
    keptFresh,
  )

  // A refresh that fails keeps the last answer for as long as that would have been fresh.
  const answers = queries.map(({ data, dataUpdatedAt, errorUpdatedAt }) =>
    errorUpdatedAt - dataUpdatedAt < FRESH_FOR ? data : undefined,
  )
  const calendars = therapistIds.map((therapistId, index) => ({
    therapistId,
    availabilities: answers[index] ?? [],
  }))
  const working = queries.filter((query) => !query.isError)
  const isStale = working.some((query) => query.isStale)
  return {
    data: groupByDay(isStale ? [] : mergeSlots(calendars, draw)),
    isLoading: working.some((query) => query.isLoading),
    isStale,
    error: working.length === 0,
    /** Somebody's slots may be missing or out of date. */
    isIncomplete: queries.some((query) => query.isError || query.isIncomplete),
    refetch: () => Promise.all(queries.map((query) => query.refetch())),
  }
}
