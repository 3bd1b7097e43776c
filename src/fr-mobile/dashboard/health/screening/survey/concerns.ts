// What the profile tells of a member's worries.
import { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import type { MedicalProfile } from './types'

const Trait = MedicalProfileTrait

/** Whether the member answered anything but "never". */
const isStruggling = (feeling: unknown) => Boolean(feeling) && feeling !== 'never'

export const isStrugglingWithBaby = (profile: MedicalProfile) =>
  isStruggling(profile[Trait.BabyInadequacyFeeling])
/** Whether they feel so as a parent or in general: a score can hide it behind the other answers. */
export const isOftenOverwhelmed = (profile: MedicalProfile) =>
  [Trait.InadequacyFeeling, Trait.BabyInadequacyFeeling].some((feeling) => profile[feeling] === 'often')
export const isWomanStruggling = (profile: MedicalProfile) =>
  isStruggling(profile[Trait.WomanInadequacyFeeling])

export function babyConcernOf(profile: MedicalProfile) {
  if (profile[Trait.BabyConcernDiet]) return 'diet'
  return profile[Trait.BabyConcernSleep] ? 'sleep' : 'development'
}

export function womanConcernOf(profile: MedicalProfile) {
  if (profile[Trait.WomanConcernCycles]) return 'cycle'
  if (profile[Trait.WomanConcernPain]) return 'pain'
  if (profile[Trait.WomanConcernContraception]) return 'contraception'
  if (profile[Trait.WomanConcernPregnancy]) return 'pregnancy'
  return profile[Trait.WomanConcernMenopause] ? 'menopause' : 'cycle'
}
