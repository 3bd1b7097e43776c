import type { BookingAvailability } from '@/api-sdk/es/availabilities'
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import { getDistanceFromCoordinatesInM } from '@/shared/common-mobile/places/distances'

/** A result and its free slots, earliest first. */
export type DoctorWithSlots = [DoctorSearchResult, BookingAvailability[]]

const LAST = Number.MAX_SAFE_INTEGER

/** Those without a slot come last, in the order that they had. */
export function sortDoctorsByAvailabilities(items: readonly DoctorWithSlots[]) {
  const firstStart = ([, slots]: DoctorWithSlots) => slots[0]?.start.getTime() ?? LAST
  return [...items].sort((a, b) => firstStart(a) - firstStart(b))
}

/** At one address, who has more slots comes first. Those without coordinates come last. */
export function getSortedDoctorsAndAvailabilitiesByDistanceToPosition(
  items: readonly DoctorWithSlots[],
  position?: Coordinates,
) {
  if (!position) return [...items]
  const distance = ([doctor]: DoctorWithSlots) =>
    getDistanceFromCoordinatesInM(doctor.geoloc, position) ?? LAST
  return [...items].sort((a, b) => distance(a) - distance(b) || b[1].length - a[1].length)
}
