/*
 * Joins the several records that the index may hold for one clinic into a single result, and
 * counts its doctors by specialty. Clinics are split from doctors, grouped by a key of name and
 * address, and folded one by one into the first record of their group. Merging builds new objects
 * and arrays, so the records passed in stay unchanged.
 */
import type { DoctorSearchResult, SpecialtyCount } from '@/api-sdk/es/doctorRecords'
import { withoutAccents } from '@/foundation/strings'

type Result = DoctorSearchResult
type Phones = NonNullable<Result['phoneNumbersToSpecialties']>

export const isClinic = (result: Result) => result.isPointOfService || result.isHospital

/** The numbers of one clinic, which the index may hold several times. */
export const clinicZirIdsOf = ({ mergedClinicZirIds, clinicZirId }: Result) =>
  mergedClinicZirIds ?? (clinicZirId ? [clinicZirId] : [])

export const splitDoctorsAndClinic = (results: readonly Result[]) => ({
  doctors: results.filter((result) => !isClinic(result)),
  clinics: results.filter(isClinic),
})

/** Accents don't tell two clinics apart; capitals do. */
const getClinicKeyId = ({ networkName, street, city, postalCode }: Result) =>
  withoutAccents([networkName, street, city, postalCode].join(' '))

const union = (first: string[] = [], second: string[] = []) => [...new Set([...first, ...second])]

/** The number that answers for the most specialties comes first. */
function addPhone(phones: Phones = [], { phone, specialties }: Result): Phones {
  if (!phone) return phones
  const byPhone = new Map(phones)
  byPhone.set(phone, union(byPhone.get(phone), specialties))
  // Sorting is stable, so numbers with equally many specialties stay in the order in which they
  // were found.
  return [...byPhone].sort(([, a], [, b]) => b.length - a.length)
}

function addCounts(counts: SpecialtyCount[] | null, more: SpecialtyCount[] | null) {
  if (!more) return counts
  const byCode = new Map(counts?.map((count) => [count.zirCode, count]))
  for (const count of more) {
    const held = byCode.get(count.zirCode)
    // Counts of 2 and 3 for the same code become 5. A new object is made, as `held` may belong to
    // a record that was passed in.
    byCode.set(count.zirCode, held ? { ...held, doctorCount: held.doctorCount + count.doctorCount } : count)
  }
  return [...byCode.values()]
}

/**
 * Gives the first record the lists that folding extends. A missing id or phone adds no list, which
 * `fold` copes with.
 */
const startMerge = (clinic: Result): Result => ({
  ...clinic,
  ...(clinic.clinicZirId && { mergedClinicZirIds: [clinic.clinicZirId] }),
  ...(clinic.phone && { phoneNumbersToSpecialties: addPhone([], clinic) }),
})

/**
 * Whatever isn't named here, such as the name, address and position, stays that of the first
 * record.
 */
const fold = (merged: Result, clinic: Result): Result => ({
  ...merged,
  phoneNumbersToSpecialties: addPhone(merged.phoneNumbersToSpecialties, clinic),
  mergedClinicZirIds: union(merged.mergedClinicZirIds, clinicZirIdsOf(clinic)),
  specialties: union(merged.specialties, clinic.specialties),
  specialtyCodes: union(merged.specialtyCodes, clinic.specialtyCodes),
  bookableActivities: [...(merged.bookableActivities ?? []), ...(clinic.bookableActivities ?? [])],
  medicalSpecialtiesWithCounts: addCounts(
    merged.medicalSpecialtiesWithCounts,
    clinic.medicalSpecialtiesWithCounts,
  ),
})

/** Each clinic once, then the doctors. */
export function mergeDoctorSearchResults(results: readonly Result[] = []) {
  const { doctors, clinics } = splitDoctorsAndClinic(results)
  const byKey = new Map<string, Result>()
  for (const clinic of clinics) {
    const key = getClinicKeyId(clinic)
    const merged = byKey.get(key)
    // Setting an existing key keeps its place in the map, so clinics come out in the order of
    // their first records.
    byKey.set(key, merged ? fold(merged, clinic) : startMerge(clinic))
  }
  return [...byKey.values(), ...doctors]
}

/** A clinic stands for its doctors, unless a filter asks about the doctors themselves. */
export function mergeDoctorsInSameClinic(
  results: readonly Result[],
  filters?: { languages: string[]; topRated: boolean },
) {
  const keepsDoctors = !!filters?.languages.length || filters?.topRated
  return mergeDoctorSearchResults(
    results.filter((result) => keepsDoctors || isClinic(result) || result.isDoctorWithoutClinic),
  )
}

export function getDoctorsCountInClinic(result: Result, specialtyCode: string) {
  const { isPointOfService, medicalSpecialtiesWithCounts: counts, specialtyCodes } = result
  if (!isPointOfService) return 1
  // Where there are counts they are final: a code that is not among them gives 0. Without counts,
  // a listed specialty is taken as one doctor.
  if (counts?.length) return counts.find(({ zirCode }) => zirCode === specialtyCode)?.doctorCount ?? 0
  return specialtyCodes.includes(specialtyCode) ? 1 : 0
}
