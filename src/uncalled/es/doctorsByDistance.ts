/*
 * Sorts plain doctors by distance by borrowing the ordering written for doctors with slots.
 */
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import {
  getSortedDoctorsAndAvailabilitiesByDistanceToPosition,
  type DoctorWithSlots,
} from '@/es-mobile/dashboard/doctors/results/ordering'

/** Those without coordinates are left out, unless they are wanted at the end. */
export function getSortedDoctorsByDistanceToPosition(
  doctors: readonly DoctorSearchResult[],
  position?: Coordinates,
  includeDoctorsWithoutGeolocAtEnd = false,
) {
  // With nothing to measure from, everyone is kept in the given order, in a new array.
  if (!position) return [...doctors]
  const wanted = includeDoctorsWithoutGeolocAtEnd ? doctors : doctors.filter(({ geoloc }) => geoloc)
  // The shared ordering takes pairs, so each doctor gets an empty slot list that is dropped again
  // afterwards.
  const withoutSlots = wanted.map((doctor): DoctorWithSlots => [doctor, []])
  return getSortedDoctorsAndAvailabilitiesByDistanceToPosition(withoutSlots, position).map(
    ([doctor]) => doctor,
  )
}
