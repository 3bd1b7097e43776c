/*
 * Picks the first bookable activity that fits a specialty code, or null when none fits or the list
 * is absent; the yes-or-no check relies on it.
 */
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'

type Bookable = Pick<DoctorSearchResult, 'bookableActivities'>

/** Without a code, the first of any specialty. */
export const findBookableActivity = ({ bookableActivities }: Bookable, specialtyCode?: string) =>
  bookableActivities?.find(({ specialty }) => !specialtyCode || specialty === specialtyCode) ?? null

export const hasBooking = (doctor: Bookable, specialtyCode?: string) =>
  !!findBookableActivity(doctor, specialtyCode)
