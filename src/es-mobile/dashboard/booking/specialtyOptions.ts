import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'

type Doctor = Pick<DoctorSearchResult, 'bookableActivities' | 'specialties' | 'specialtyCodes'>

/** One for each specialty that can be booked, bound to the first of its activities. */
export const specialtyOptions = ({ bookableActivities, specialties, specialtyCodes }: Doctor) =>
  (bookableActivities ?? [])
    .filter(
      (activity, index, all) => all.findIndex(({ specialty }) => specialty === activity.specialty) === index,
    )
    .map(({ id, specialty, name }) => ({
      activityId: id,
      code: specialty,
      name: specialties[specialtyCodes.indexOf(specialty)] ?? name ?? '',
    }))
