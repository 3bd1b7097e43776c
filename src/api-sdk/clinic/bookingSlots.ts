import { Logger } from '@/foundation/logger'
import { orNull, query, search, url, type CallerOptions } from '../core'
import type { TherapistBookingAvailability, TherapistBookingSessionType } from './bookingRecords'

export interface AvailabilityArgs {
  sessionType?: TherapistBookingSessionType
  userTimeZone?: string
  sessionDuration?: number
  forceSameLengthSlot?: boolean
}

/** A professional's `therapistBookingTherapistId`, not their `id`. */
type TherapistId = string | null | undefined
type Search = AvailabilityArgs & { therapistId: TherapistId }

export const availabilityShape = { startDate: 'string', endDate: 'string' } as const

export const availabilityParams = (args: AvailabilityArgs) => ({
  session_type: args.sessionType,
  user_time_zone: args.userTimeZone,
  session_duration: args.sessionDuration,
  force_same_length_slot: args.forceSameLengthSlot,
})

/** All of it is in the key, or a slot of another length would be offered from the cache. */
const keyOf = ({ therapistId, sessionDuration, forceSameLengthSlot, sessionType, userTimeZone }: Search) => [
  therapistId,
  sessionDuration,
  forceSameLengthSlot,
  sessionType,
  userTimeZone,
]

/** One search of one professional. */
export const useFreeSlotsQuery = query((wanted: Search) => ({
  key: ['useGetTherapistAvailabilities', ...keyOf(wanted)],
  get: search(
    url<
      TherapistBookingAvailability[]
    >`/clinic/member_booking/therapists/${wanted.therapistId}/availabilities`,
    availabilityParams(wanted),
  ),
  shape: [availabilityShape],
  saved: false,
  onFailure: (err) => Logger.error('Error when retrieving availabilities', { err }),
}))

const useNextSlot = query((wanted: Search) => ({
  key: ['useGetTherapistNextAvailability', ...keyOf(wanted)],
  get: search(
    url<TherapistBookingAvailability | null>`/clinic/member_booking/therapists/${wanted.therapistId}/next_availability`,
    availabilityParams(wanted),
  ),
  shape: orNull(availabilityShape),
  saved: false,
}))

export const useTherapistAvailabilitiesQuery = (
  therapistId: TherapistId,
  args?: AvailabilityArgs,
  options?: CallerOptions<TherapistBookingAvailability[]>,
) => useFreeSlotsQuery({ ...args, therapistId }, options)

/** One result for each professional, in order. */
export const useTherapistAvailabilitiesQueries = (
  therapistIds: readonly TherapistId[],
  args?: AvailabilityArgs,
  options?: CallerOptions<TherapistBookingAvailability[]>,
) =>
  useFreeSlotsQuery.many(
    therapistIds.map((therapistId) => ({ ...args, therapistId })),
    options,
  )

/** One result for each search, in order. Its data are null when nothing is free. */
export const useTherapistNextAvailabilityQueries = (
  therapistId: TherapistId,
  argsList?: readonly AvailabilityArgs[],
  options?: CallerOptions<TherapistBookingAvailability | null>,
) =>
  useNextSlot.many(
    argsList?.map((args) => ({ ...args, therapistId })),
    options,
  )
