import { MedicalProfileTrait as Trait } from '@/api-sdk/core/enums/medicalProfileTrait'
import type {
  MedicalAppointmentRecommendation,
  MedicalProfile,
} from '@/fr-mobile/dashboard/health/screening/survey/types'

/** What the results may speak of besides the scores. */
export const getExtraObservations = (
  profile: MedicalProfile,
  appointments: readonly MedicalAppointmentRecommendation[],
) => ({
  isPregnant: Boolean(profile[Trait.WomanConcernPregnancy]),
  babySleepIsAConcern: Boolean(profile[Trait.BabyConcernSleep]),
  isWearingGlasses: Boolean(profile[Trait.Glasses]),
  hasRecommendedMedicalAppointments: appointments.length > 0,
})
