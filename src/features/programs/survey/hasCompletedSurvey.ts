import type { LightHealthProgramRecord } from '@/api-sdk/content/programs'
import { toMedicalProfileArray, type MedicalProfile } from '../conditions/medicalProfile'

type Program = Pick<LightHealthProgramRecord, 'surveyMedicalProfileSourceType'>

/** The programme's own survey has left something in the member's profile. */
export const hasCompletedSurvey = (
  { surveyMedicalProfileSourceType: source }: Program,
  medicalProfile: MedicalProfile,
) => toMedicalProfileArray(medicalProfile, source).some(({ sourceType }) => sourceType === source)
