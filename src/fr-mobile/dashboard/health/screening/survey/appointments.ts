// Which check-ups are due, from what the member remembers of the last ones.
import { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { addMonths, addYears, createDate, getAge, type DateValue } from '@/foundation/dates'
import type { MedicalAppointmentRecommendation, MedicalProfile } from './types'

const Trait = MedicalProfileTrait

/** "less_than_3_years" is taken for two and a half, "more_than_3_years" for four. */
function lastVisitOf(answer: unknown, answeredOn: Date) {
  const [, comparison, years] = /(more|less)_than_(\d+)_year/.exec(String(answer)) ?? []
  if (!comparison) return undefined
  return comparison === 'more'
    ? addYears(answeredOn, -(Number(years) + 1))
    : addMonths(answeredOn, -(Number(years) - 0.5) * 12)
}

const yearly = [
  Trait.ContactLenses,
  Trait.NeedForOphtalmologistFollowUp,
  Trait.FamilyNeedForOphtalmologistFollowUp,
  Trait.Diabetes,
]

export function yearsBetweenEyeCheckups(
  { birthDate }: { birthDate?: string | null },
  profile: MedicalProfile,
  now = new Date(),
) {
  const age = birthDate ? getAge(birthDate, now) : 0
  if (age >= 65 || yearly.some((trait) => profile[trait] === true)) return 1
  if (age >= 41) return 3
  return profile[Trait.Glasses] === true ? 4 : 5
}

/** Those that are due, the dentist first. One without a date is due too: nobody remembers the last. */
export function getRecommendedMedicalAppointments(
  member: { birthDate?: string | null },
  profile: MedicalProfile,
  now = new Date(),
  /** "Less than a year ago" counts from the day on which it was said. */
  answeredOn?: (trait: MedicalProfileTrait) => DateValue | undefined,
): MedicalAppointmentRecommendation[] {
  const checkup = (
    type: MedicalAppointmentRecommendation['type'],
    trait: MedicalProfileTrait,
    recommendedYearsBetweenVisits: number,
  ) => {
    const lastVisit = lastVisitOf(profile[trait], createDate(answeredOn?.(trait) ?? now))
    const recommendedVisit = lastVisit && addYears(lastVisit, recommendedYearsBetweenVisits)
    return { type, recommendedYearsBetweenVisits, recommendedVisit }
  }
  const eyeCheckups = yearsBetweenEyeCheckups(member, profile, now)
  return [
    checkup('dentist', Trait.LastDentistVisit, 1),
    checkup('ophtalmologist', Trait.LastOphthalmologistVisit, eyeCheckups),
  ].filter(({ recommendedVisit }) => !recommendedVisit || recommendedVisit < now)
}
