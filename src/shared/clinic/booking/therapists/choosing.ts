import type { MedicalAdmin } from '@/api-sdk/clinic/records'

/** An empty or missing list doesn't filter. */
export interface Filters {
  languages?: readonly string[]
  /** By their slugs. */
  subspecialties?: readonly string[]
  therapyMethods?: readonly string[]
}

const unique = <Value>(values: Value[]) => [...new Set(values.filter(Boolean))]

/** All that the filters can be set to, in the order of first appearance. */
export function filterValues(medicalAdmins: readonly MedicalAdmin[]) {
  const subspecialties = medicalAdmins.flatMap((admin) => admin.subspecialties ?? [])
  return {
    availableLanguages: unique(medicalAdmins.flatMap((admin) => admin.languages ?? [])),
    availableSubspecialties: subspecialties.filter(
      ({ slug }, index) => subspecialties.findIndex((other) => other.slug === slug) === index,
    ),
    availableTherapyMethods: unique(medicalAdmins.flatMap((admin) => admin.therapyMethods ?? [])),
  }
}

const hasAny = (offered: readonly string[] | null | undefined, wanted: readonly string[] = []) =>
  wanted.length === 0 || wanted.some((value) => offered?.includes(value))

const slugsOf = ({ subspecialties }: MedicalAdmin) => subspecialties?.map(({ slug }) => slug)

/** One of the values of a filter is enough, and every filter must hold. */
export const matching = (medicalAdmins: readonly MedicalAdmin[], filters: Filters) =>
  medicalAdmins.filter(
    (admin) =>
      hasAny(admin.languages, filters.languages) &&
      hasAny(slugsOf(admin), filters.subspecialties) &&
      hasAny(admin.therapyMethods, filters.therapyMethods),
  )

const nextSlotOf = ({ booking }: MedicalAdmin) => booking?.cachedNextAvailability

/** Who has no free slot comes after all who have one, and who has no calendar comes last. */
export function soonestFirst(medicalAdmins: readonly MedicalAdmin[]) {
  const dated = medicalAdmins.filter(nextSlotOf).sort((a, b) => {
    const [first, second] = [nextSlotOf(a) ?? '', nextSlotOf(b) ?? '']
    return Number(first > second) - Number(first < second)
  })
  const undated = medicalAdmins.filter((admin) => !nextSlotOf(admin))
  return [
    ...dated,
    ...undated.filter((admin) => nextSlotOf(admin) !== undefined),
    ...undated.filter((admin) => nextSlotOf(admin) === undefined),
  ]
}
