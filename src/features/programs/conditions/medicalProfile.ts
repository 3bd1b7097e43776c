import type { CollectedTrait } from '@/api-sdk/fr/medicalProfile'
import type { User } from '@/api-sdk/fr/records/user'

/** Values by trait: the answers of a survey that is still under way. */
export type MedicalAnswers = Record<string, unknown>

/** What is known of a member's health, as the server lists it or as a survey gathers it. */
export type MedicalProfile = readonly CollectedTrait[] | MedicalAnswers

/** What conditions and templates read of the member. */
export type Member = Pick<User, 'id' | 'firstName' | 'guessGender'>

const isList = (profile: MedicalProfile): profile is readonly CollectedTrait[] => Array.isArray(profile)

/** A trait that is listed twice has its later value. */
export const toMedicalProfileObject = (profile: MedicalProfile): MedicalAnswers =>
  isList(profile)
    ? Object.fromEntries(profile.map(({ trait, properties }) => [trait, properties.value]))
    : profile

export function toMedicalProfileArray(
  profile: MedicalProfile,
  sourceType: string,
): readonly CollectedTrait[] {
  if (isList(profile)) return profile
  const createdAt = new Date().toISOString()
  return Object.entries(profile).map(([trait, value]) => ({
    trait,
    properties: { value },
    sourceType,
    createdAt,
  }))
}
